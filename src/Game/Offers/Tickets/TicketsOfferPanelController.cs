/*
 * Ties the tickets offer to the popup triggers of its base class, and tries to open a new window
 * at once when the last ticket is spent.
 */
using Zorvel.Framework.Panels;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;

namespace Zorvel.Offers.Tickets;

/// <summary>Does not let a player who has spent his last ticket wait for the next window.</summary>
public sealed class TicketsOfferPanelController(
    TicketsOfferService offer, AdsHandler adsHandler, AdsTicketsCurrencyService tickets, MutedPopups muted, OfferPopups popups)
    : BaseTicketsPanelController(adsHandler, tickets, muted, popups)
{
    public override PopupStep Step => PopupStep.Tickets;

    public override BaseTicketsOffer Offer => offer;

    public override Task Open(bool byPlayer) => Popups.Show<TicketsOfferPanel>(PanelName.TicketsOfferPanel, byPlayer);

    protected override void TryTriggerByLastTicketSpend()
    {
        if (offer.IsAvailable)
        {
            base.TryTriggerByLastTicketSpend();
            return;
        }
        offer.OpenEarly();
        // IsPopupAvailable is not asked here, but if OpenEarly opened no window, Product is null
        // and RequestPopup does nothing.
        RequestPopup();
    }
}
