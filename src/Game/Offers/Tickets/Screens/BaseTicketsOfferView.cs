/*
 * Fills a tickets offer's card with price and countdown, and leaves the bundle to the derived
 * card.
 */
using Zorvel.Data;

namespace Zorvel.Offers.Tickets;

/// <summary>The card of an offer of tickets.</summary>
public abstract class BaseTicketsOfferView : BaseOfferView
{
    public override ShopData? Data => Offer.Product;

    public override PlaceType PlaceType => PlaceType.None;

    protected abstract BaseTicketsOffer Offer { get; }

    protected sealed override void Fill(ShopData product)
    {
        Controls.Price.Show(product);
        Controls.Countdown.Follow(Offer.GetLeftTime);
        // Offer.Product is null without a Bundle, hence the assertion.
        Show(Offer.CurrentData.Bundle!);
    }

    protected abstract void Show(TicketsBundle bundle);
}
