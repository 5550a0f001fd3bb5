/*
 * Maps each product type to the function that grants it. Currency packs and tickets are only
 * described in the returned Goods, and the caller adds them to the player's balance. Time without
 * ads is different: it is activated during the grant itself.
 */
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Ui.Flights;

namespace Zorvel.Shop.Store;

/// <summary>Grants what is always on sale: packs of one currency, and times without ads.</summary>
public sealed class ShopPacks(
    FirstPurchaseService firstPurchases, NoAdsBaseService noAdsBase, NoAdsPremiumService noAdsPremium, TicketFlight ticketFlight)
    : IPurchaseGrant
{
    /// <summary>
    /// Asks the same switch that Grant uses, so a type added there is at once both accepted and
    /// granted.
    /// </summary>
    public bool Grants(ShopType type) => GrantOf(type) != null;

    /// <summary>
    /// Call it only for a type that Grants accepts; for another the lookup is null and this throws.
    /// </summary>
    public Goods Grant(Purchase purchase) => GrantOf(purchase.Product.Type)!(purchase);

    private Func<Purchase, Goods>? GrantOf(ShopType type) => type switch
    {
        ShopType.GemsCurrency or ShopType.RewardGems => bought => Pack(bought.Product, CurrencyType.HardCurrency, UISoundType.ShopPurchaseGems),
        ShopType.BossKeyCurrency => bought => Pack(bought.Product, CurrencyType.BossKey, UISoundType.ShopPurchaseKeys),
        ShopType.FuelCurrency or ShopType.RewardFuel => bought => Pack(bought.Product, CurrencyType.Fuel, sound: null),
        ShopType.AdsTicketCurrency => Tickets,
        ShopType.NoAdsBaseOffer => bought => TimeWithoutAds(bought.Product, noAdsBase),
        ShopType.NoAdsPremiumOffer or ShopType.NoAdsDeltaOffer => bought => TimeWithoutAds(bought.Product, noAdsPremium),
        _ => null,
    };

    private Goods Pack(ShopData product, CurrencyType currency, UISoundType? sound)
    {
        // The count is read before the product is marked as bought, because the mark may change
        // what the next count is.
        var count = firstPurchases.NextCount(product);
        firstPurchases.MarkAsPurchasedOnce(product);
        return new(Only(currency, count)) { Sound = sound };
    }

    /// <summary>
    /// The flight waits in Claimed, which delivery calls after the rewards screen; a restore
    /// without display never calls it.
    /// </summary>
    private Goods Tickets(Purchase purchase) =>
        new(Only(CurrencyType.AdsTickets, purchase.Product.Count), TicketCurrencyIncomePlaces.ForTicketsCurrencyOffer)
        {
            Sound = UISoundType.ShopPurchase, Claimed = () => ticketFlight.Fly(purchase.Page),
        };

    /// <summary>
    /// Goods without rewards open no rewards screen, so the sound is all that delivery presents.
    /// </summary>
    private static Goods TimeWithoutAds(ShopData product, NoAdsState state)
    {
        state.Activate(product.Period);
        return new() { Sound = UISoundType.ShopPurchase };
    }

    private static RewardData Only(CurrencyType currency, int count) => new() { CurrencyRewards = [new() { CurrencyType = currency, Count = count }] };
}
