using Zorvel.Data;
using Zorvel.Modes;

namespace Zorvel.Offers.Tickets;

/// <summary>The popup of an offer of tickets.</summary>
public abstract class BaseTicketsOfferPanel : OfferPanel, IUpdate
{
    [Inject] private readonly IGameModesService _modes = null!;
    private bool _isFilled;

    public required CurrencyTiles Tiles { get; init; }

    protected abstract BaseTicketsPanelController Controller { get; }

    protected override ShopData Product => Controller.Offer.CurrentData.currentTargetShopData!;

    protected override bool IsForcedOpened => !IsOpenedByPlayer;

    protected override bool IsShowingTracked => false;

    protected override bool StopsTheGame => _modes.IsInGameLoopState();

    /// <summary>The video that brought it may also have paid for a battle, which begins only now.</summary>
    public void Update()
    {
        if (_isFilled && IsShown && StopsTheGame)
            GamePause.Take();
    }

    protected override void Fill(ShopData product)
    {
        _isFilled = true;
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
