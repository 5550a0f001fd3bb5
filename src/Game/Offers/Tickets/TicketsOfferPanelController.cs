using Zorvel.Framework.Panels;

namespace Zorvel.Offers.Tickets;

/// <summary>Does not let a player who has spent his last ticket wait for the next window.</summary>
public sealed class TicketsOfferPanelController(TicketsOfferService offer) : BaseTicketsPanelController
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
        RequestPopup();
    }
}
