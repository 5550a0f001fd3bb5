using Zorvel.Meta.Workshop;
using Zorvel.Shop.Store;

namespace Zorvel.Offers;

/// <summary>The row of offers above the weapons' cards, which make room for it while one runs.</summary>
public sealed class WeaponLevelingPageOffers : UiComponent, IWorkshopOffers
{
    [Inject] private readonly ShopServiceHandler _shop = null!;

    public required OffersCarouselView Carousel { get; init; }

    public required BaseOfferView EvoPackCard { get; init; }

    public required BaseOfferView DailyCard { get; init; }

    /// <summary>Holds the weapons' cards.</summary>
    public required RectNode Shelf { get; init; }

    /// <summary>How far below the top of the page the shelf begins.</summary>
    public required (float WithOffers, float Alone) ShelfTop { get; init; }

    private BaseOfferView[] Cards => [EvoPackCard, DailyCard];

    public void Watch(Func<bool> isOpen)
    {
        foreach (var card in Cards)
            card.Watch(isOpen, Refresh);
    }

    public void Refresh()
    {
        EvoPackCard.Refresh(pack => _shop.ProcessPurchase(pack, PurchaseConst.WEAPON_LEVELING_WINDOW).Forget());
        DailyCard.Refresh(product => _shop.ProcessPurchase(product, PurchaseConst.DAILY_OFFER).Forget());
        var running = Cards.Where(static card => card.Data != null).Select(static card => card.Rect).ToList();
        Carousel.Setup(running);
        Shelf.OffsetMax = Shelf.OffsetMax with { Y = -(running.Count > 0 ? ShelfTop.WithOffers : ShelfTop.Alone) };
    }
}
