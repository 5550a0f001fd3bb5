/*
 * Sends unpaid products down the common delivery path, placed in the shop window.
 */
using Zorvel.Data;

namespace Zorvel.Shop.Store;

public sealed class ShopApplyRewardService(PurchaseDelivery delivery) : IShopApplyRewardService
{
    public Task ApplyReward(ShopData data) => delivery.Deliver(new Purchase(data, PurchaseConst.SHOP_WINDOW));
}
