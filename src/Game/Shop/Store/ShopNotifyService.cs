/*
 * Decides on badges by asking the portal and free reward services afresh at each call, keeping no
 * state.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Shop.Portals;

namespace Zorvel.Shop.Store;

/// <summary>Whether something waits in the shop that is worth a badge.</summary>
public sealed class ShopNotifyService(IConfigService config, PortalService portals, FreeRewardedService freeRewards)
{
    public bool IsNotify() => IsPortalNotify() || IsFreeNotify(ShopType.RewardFuel) || IsFreeNotify(ShopType.RewardGems);

    public bool IsPortalNotify() =>
        portals.CanPurchaseLootBox(PortalType.Items, LootBoxSizeType.Small) || portals.HasFreeRollReward(PortalType.Items, LootBoxSizeType.Big);

    /// <summary>
    /// Only the first product of the type counts. No products gives false, a non-reward product
    /// gives true, and a reward needs a free take waiting.
    /// </summary>
    public bool IsFreeNotify(ShopType type) =>
        config.ShopProductsConfig.GetData(type) is [var product, ..] && (freeRewards.HasFreeReward(product) || !product.IsReward());
}
