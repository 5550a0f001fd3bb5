using Zorvel.Shop.Portals;

namespace Zorvel.Shop.Store;

/// <summary>Binds what a mode needs to sell products and portal rolls.</summary>
public sealed class PurchasesInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<PurchaseDelivery>();
        container.Bind<StoreRestoreService>();
        container.Bind<ShopServiceHandler>();
        container.Bind<ShopNotifyService>();
        container.Bind<ShopResourcesService>();
        container.Bind<PortalService>();
        container.Bind<LootBoxService>();
    }
}
