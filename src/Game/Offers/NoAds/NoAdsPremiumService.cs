/*
 * Keeps premium time in its own saved record and couples it to two others: Activate starts the
 * basic time for the same hours, and Set, which the start and the end of premium pass through,
 * switches VexoKit before it saves.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Vexo;
using Zorvel.Progress;

namespace Zorvel.Offers.NoAds;

/// <summary>Premium always brings the basic time without ads along.</summary>
public sealed class NoAdsPremiumService(
    World world, IShopProgress shopProgress, IConfigService config, INoAdsBaseService noAdsBase)
    : NoAdsState(world, shopProgress), INoAdsPremiumService
{
    protected override ref bool IsBought => ref ShopProgress.Model.NoAdsPremiumData.IsBought;

    protected override ref DateTime ExpireDate => ref ShopProgress.Model.NoAdsPremiumData.ExpireDate;

    public void Migrate()
    {
        // Set, unlike Activate, keeps the old end date and raises no purchase event: with 5 hours
        // left of the basic time, premium gets those 5.
        if (noAdsBase.IsActive() && !IsActive())
            Set(isBought: true, noAdsBase.GetExpireDate());
    }

    public override void Activate(int period)
    {
        noAdsBase.Activate(period);
        base.Activate(period);
    }

    public int GetDurationFromShopConfigInHours() =>
        config.ShopProductsConfig.Products.Find(product => product.Type == ShopType.NoAdsPremiumOffer)?.Period ?? 0;

    protected override void Set(bool isBought, DateTime expireDate)
    {
        if (isBought)
            VexoKit.enablePremium();
        else
            VexoKit.disablePremium();
        base.Set(isBought, expireDate);
    }
}
