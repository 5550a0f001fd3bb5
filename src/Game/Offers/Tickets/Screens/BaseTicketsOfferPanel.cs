using Zorvel.Data;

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
