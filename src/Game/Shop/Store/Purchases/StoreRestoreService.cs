using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress.Local;
using Zorvel.Services.Currencies;

namespace Zorvel.Shop.Store;

/// <summary>
/// Hands out, without a word, the packs that were paid in an earlier run and never arrived. Offers wait for the home screen,
/// and so does what was bought here and is missing from a save that came from the cloud.
/// </summary>
public sealed class StoreRestoreService(
    StoreService store, IConfigService config, PurchaseReceipts receipts, ShopPacks packs, DisplacedPayments displacedPayments,
    HardCurrencyService gems, BossKeysCurrencyService keys, FuelCurrencyService fuel, AdsTicketsCurrencyService tickets)
{
    private readonly BaseCurrencyService[] _wallets = [gems, keys, fuel, tickets];

    public void RestoreUnfinishedPurchases()
    {
        foreach (var paid in store.RestorePurchases.ToList())
        {
            if (config.ShopProductsConfig.GetData(paid.ProductId) is { } product && packs.Grants(product.Type))
                receipts.Redeem(paid, () => Give(product));
        }
        foreach (var transactionId in displacedPayments.StillMissing())
            store.Reopen(transactionId);
    }

    private Goods Give(ShopData product)
    {
        var goods = packs.Grant(new(product));
        foreach (var reward in goods.Rewards?.CurrencyRewards ?? [])
            _wallets.First(wallet => wallet.CurrencyType == reward.CurrencyType).Add(reward.Count);
        return goods;
    }
}
