using Zorvel.Config;
using Zorvel.Services;
using Zorvel.Shop.Portals;
using Zorvel.Shop.Store;

namespace Zorvel.Shop;

/// <summary>Binds what a mode needs to sell products and portal rolls.</summary>
public sealed class ShopInstaller : IInstaller
{
    /// <summary>What outlives the modes: the store, and what the player has bought there.</summary>
    public static void BindApplication(Container container, ConfigAssets config)
    {
        container.BindInstance(config.Equipment);
        container.BindInstance(config.LootBoxPrices);
        container.BindInstance(config.LootBoxChances);
        container.BindInstance(config.LootBoxLevels);
        container.BindInstance(config.SlotUpgrades);
        container.BindInstance(config.Selling);
        container.Bind<StoreService>().Eager();
        container.Bind<FreeRewardedService>();
        container.Bind<FirstPurchaseService>();
        container.Bind<ShopPacks>();
        container.Bind<OfferBenefitValueCalculator>();
    }

    public void InstallBindings(Container container)
    {
        container.Bind<PurchaseReceipts>();
        container.Bind<PurchaseDelivery>();
        container.Bind<StoreRestoreService>();
        container.Bind<ShopServiceHandler>();
        container.Bind<ShopNotifyService>();
        container.Bind<ShopResourcesService>();
        container.Bind<PortalService>();
        container.Bind<LootBoxService>();
        container.Bind<LootBoxProgressService>();
    }
}
