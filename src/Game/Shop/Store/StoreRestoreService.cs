using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;

namespace Zorvel.Shop.Store;

/// <summary>Hands out what was paid while nobody waited for it: late, before the program died, or for a save that another took the place of.</summary>
public sealed class StoreRestoreService(StoreService store, IConfigService config, PurchaseDelivery delivery, ShopPacks packs)
{
    /// <summary>All other kinds come before these.</summary>
    private static readonly List<ShopType> RestoreOrder =
    [
        ShopType.EvoPackOffer, ShopType.StarterPackOffer, ShopType.GameBoostOffer, ShopType.DailyOffer, ShopType.FuelOffer,
        ShopType.NoAdsTicketsOffer, ShopType.TicketsOffer,
    ];

    private bool AreFromEarlierRun => !store.HasBeenAsked;

    /// <summary>The packs that an earlier run has left come without a word, before the player sees his purse.</summary>
    public void RestoreUnfinishedPurchases()
    {
        foreach (var paid in store.RestorePurchases.Where(paid => AreFromEarlierRun && packs.Grants(KindOf(paid))).ToList())
            delivery.Deliver(paid, placement: null, isShown: false).Forget();
    }

    /// <summary>Shows one after the other.</summary>
    public async Task ShowUnfinishedPurchases()
    {
        var unfinished = store.RestorePurchases.OrderBy(paid => RestoreOrder.IndexOf(KindOf(paid))).ToList();
        try
        {
            await Task.WhenAll(unfinished.ConvertAll(paid =>
                delivery.Deliver(paid, placement: null, isShown: !AreFromEarlierRun || !packs.Grants(KindOf(paid)))));
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Shop.Error("A restored purchase could not be shown", error);
        }
    }

    private ShopType KindOf(PaidPurchase paid) => config.ShopProductsConfig.GetData(paid.ProductId)?.Type ?? ShopType.None;
}
