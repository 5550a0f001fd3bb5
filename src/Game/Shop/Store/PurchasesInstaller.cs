using Zorvel.Data;
using Zorvel.Shop.Portals;

namespace Zorvel.Shop.Store;

/// <summary>Binds what a mode needs to sell products and portal rolls.</summary>
public sealed class PurchasesInstaller(GameMode gameMode) : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<PurchaseDelivery>();
        container.Bind<ShopServiceHandler>();
        container.Bind<ShopNotifyService>();
        container.Bind<PortalService>();
        container.Bind<LootBoxService>();
        if (gameMode != GameMode.Classic)
            return;
        container.Bind<ShopApplyRewardService>();
        container.Bind<ShopPurchaseHandler>();
    }
}
