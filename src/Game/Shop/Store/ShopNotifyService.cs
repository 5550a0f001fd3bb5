using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Shop.Portals;

namespace Zorvel.Shop.Store;

public sealed class ShopNotifyService(IConfigService config, IPortalService portals, IFreeRewardedService freeRewards) : IShopNotifyService
{
    public bool IsNotify() => IsPortalNotify() || IsFreeNotify(ShopType.RewardFuel) || IsFreeNotify(ShopType.RewardGems);

    public bool IsPortalNotify() =>
        portals.CanPurchaseLootBox(PortalType.Items, LootBoxSizeType.Small) || portals.HasFreeRollReward(PortalType.Items, LootBoxSizeType.Big);

    public bool IsFreeNotify(ShopType type) =>
        config.ShopProductsConfig.GetData(type) is [var product, ..] && (freeRewards.HasFreeReward(product) || !product.IsReward());
}
