/*
 * Ties the no-ads tickets offer to the popup triggers of its base class, which calls Open when a
 * popup is due.
 */
using Zorvel.Framework.Panels;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;

namespace Zorvel.Offers.Tickets;

/// <summary>Brings the no-ads tickets offer, and remembers that the player has met it.</summary>
public sealed class NoAdsTicketsOfferPanelController(
    NoAdsTicketsOfferService offer, AdsHandler adsHandler, AdsTicketsCurrencyService tickets, MutedPopups muted, OfferPopups popups,
    IGlobalRuntimeService runtime) : BaseTicketsPanelController(adsHandler, tickets, muted, popups)
{
    public override PopupStep Step => PopupStep.NoAdsTickets;

    public override BaseTicketsOffer Offer => offer;

    /// <summary>
    /// The flag set here lets the offer's button appear in the first level; the callback's argument
    /// is not used.
    /// </summary>
    public override Task Open(bool byPlayer) =>
        Popups.Show<NoAdsTicketsOfferPanel>(PanelName.NoAdsTicketsOfferPanel, byPlayer, _ => runtime.NoAdsTicketsOfferWasShown = true);
}
