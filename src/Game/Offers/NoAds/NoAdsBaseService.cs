/*
 * Points the expiry logic of NoAdsState at NoAdsBaseData, by ref, so that its writes land in the
 * saved model itself.
 */
using Zorvel.Progress;

namespace Zorvel.Offers.NoAds;

/// <summary>The bought time without ads between levels.</summary>
public sealed class NoAdsBaseService(World world, IShopProgress shopProgress) : NoAdsState(world, shopProgress)
{
    protected override ref bool IsBought => ref ShopProgress.Model.NoAdsBaseData.IsBought;

    protected override ref DateTime ExpireDate => ref ShopProgress.Model.NoAdsBaseData.ExpireDate;
}
