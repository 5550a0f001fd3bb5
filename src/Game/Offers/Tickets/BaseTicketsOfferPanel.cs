using Zorvel.Data;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Tickets;

/// <summary>The popup of an offer of tickets.</summary>
public abstract class BaseTicketsOfferPanel : OfferPanel
{
    public required CurrencyTiles Tiles { get; init; }

    protected abstract BaseTicketsPanelController Controller { get; }

    protected override ShopData Product => Controller.Offer.CurrentData.currentTargetShopData!;

    protected override bool IsForcedOpened => !IsOpenedByPlayer;

    protected override bool IsShowingTracked => false;

    /// <summary>Also at home: the video that brought it may have paid for a battle, which is about to begin.</summary>
    protected override bool StopsTheGame => true;

    protected override void Fill(ShopData product)
    {
        Controls.Price.Show(product);
        Controls.Countdown.Follow(Controller.Offer.GetLeftTime);
        Tiles.Show(Controller.Offer.CurrentData.Bundle!.Contents());
    }

    protected override void OnClosing()
    {
        if (!IsOpenedByPlayer)
            Controller.PopupShown();
    }
}

/// <summary>The popup of the no-ads tickets offer.</summary>
public sealed class NoAdsTicketsOfferPanel : BaseTicketsOfferPanel
{
    [Inject] private readonly NoAdsTicketsOfferPanelController _controller = null!;

    protected override BaseTicketsPanelController Controller => _controller;

    protected override string Placement => PurchaseConst.NO_ADS_TICKETS_OFFER_POPUP;
}

/// <summary>The popup of the tickets offer.</summary>
public sealed class TicketsOfferPanel : BaseTicketsOfferPanel
{
    [Inject] private readonly TicketsOfferPanelController _controller = null!;

    protected override BaseTicketsPanelController Controller => _controller;

    protected override string Placement => PurchaseConst.TICKETS_OFFER_POPUP;
}
