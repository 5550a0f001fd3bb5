/*
 * Compares a pack's unit price with that of the first non-reward product of its type. The public
 * method looks for that base only under the auto-calculated tag, and the base itself must carry
 * the base tag in the meta config.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Shop.Store;

/// <summary>By how many percent a pack's price for one unit differs from that of the first pack of its kind.</summary>
public sealed class OfferBenefitValueCalculator(IConfigService config, StoreService store)
{
    /// <summary>
    /// True means a base was found, not that the value is above zero: the base compared with itself
    /// gives true and 0.
    /// </summary>
    public bool CalculateBenefitIfPossible(ShopData data, ShopMeta meta, out int benefitValue)
    {
        var baseData = meta.Tag == ShopTag.BenefitAutoCalculated ? BaseOf(data) : null;
        benefitValue = CalculateBenefitValue(baseData, data);
        return baseData != null;
    }

    private int CalculateBenefitValue(ShopData? baseData, ShopData? targetData)
    {
        if (baseData == null || targetData == null)
            return 0;
        // With a base at 1.00 for 10 and a target at 4.00 for 50, the ratio is 0.08 / 0.10 = 0.8,
        // which gives 20.
        var ratio = UnitPrice(targetData) / UnitPrice(baseData);
        // A zero base price makes the ratio infinite or NaN, which becomes 0 here instead of
        // reaching the cast.
        return float.IsFinite(ratio) ? (int)Math.Round(Math.Round(MathF.Abs(ratio - 1) * 100, 2)) : 0;
    }

    private ShopData? BaseOf(ShopData data) =>
        config.ShopProductsConfig.GetData(data.Type).Find(static product => !product.IsReward()) is { } first
        && config.ShopMetaConfig.GetMeta(ShopTag.BaseBenefitValue).Exists(meta => meta.ProductId == first.ProductId)
            ? first
            : null;

    private float UnitPrice(ShopData data) => store.GetPriceFloat(data) / data.Count;
}
