using Zorvel.Progress;

namespace Zorvel.Offers.NoAds;

public sealed class NoAdsBaseService(World world, IShopProgress shopProgress) : NoAdsState(world, shopProgress), INoAdsBaseService
{
    protected override ref bool IsBought => ref ShopProgress.Model.NoAdsBaseData.IsBought;

    protected override ref DateTime ExpireDate => ref ShopProgress.Model.NoAdsBaseData.ExpireDate;
}
