/*
 * Gives the shared tickets popup its own placement and the no-ads controller, from which the base
 * reads product, time and bundle.
 */
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Tickets;

/// <summary>The popup of the no-ads tickets offer.</summary>
public sealed class NoAdsTicketsOfferPanel : BaseTicketsOfferPanel
{
    [Inject] private readonly NoAdsTicketsOfferPanelController _controller = null!;

    protected override BaseTicketsPanelController Controller => _controller;

    protected override string Placement => PurchaseConst.NO_ADS_TICKETS_OFFER_POPUP;
}
