/*
 * Gives the shared tickets popup its own placement and the tickets offer's controller, which
 * supplies product, time and bundle.
 */
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Tickets;

/// <summary>The popup of the tickets offer.</summary>
public sealed class TicketsOfferPanel : BaseTicketsOfferPanel
{
    [Inject] private readonly TicketsOfferPanelController _controller = null!;

    protected override BaseTicketsPanelController Controller => _controller;

    protected override string Placement => PurchaseConst.TICKETS_OFFER_POPUP;
}
