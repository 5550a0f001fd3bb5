using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Vexo;
using Zorvel.Progress;

namespace Zorvel.Services.Ads;

/// <summary>The bought time in which rewards need no video. It always brings the time without ads between levels along.</summary>
public sealed class NoAdsPremiumService(
    World world, IShopProgress shopProgress, IConfigService config, NoAdsBaseService noAdsBase)
    : NoAdsState(world, shopProgress, config, ShopType.NoAdsPremiumOffer)
{
    protected override ref bool IsBought => ref ShopProgress.Model.NoAdsPremiumData.IsBought;

    protected override ref DateTime ExpireDate => ref ShopProgress.Model.NoAdsPremiumData.ExpireDate;

    /// <summary>Who bought a time without ads before there was premium gets premium for the rest of it. It needs the loaded save.</summary>
    public void Migrate()
    {
        if (noAdsBase.IsActive() && !IsActive())
            RunUntil(noAdsBase.GetExpireDate());
    }

    public override void Activate(int period)
    {
        noAdsBase.Activate(period);
        base.Activate(period);
    }

    protected override void Follow(bool isActive)
    {
        if (isActive == VexoKit.isPremium)
            return;
        if (isActive)
            VexoKit.enablePremium();
        else
            VexoKit.disablePremium();
    }
}
