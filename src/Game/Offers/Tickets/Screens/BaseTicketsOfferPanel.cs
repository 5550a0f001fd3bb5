using Zorvel.Data;
using Zorvel.Modes;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Tickets;

/// <summary>The popup of an offer of tickets. It sells what it shows, also when the next window opens behind it.</summary>
public abstract class BaseTicketsOfferPanel : OfferPanel, IUpdate
{
    [Inject] private readonly ShopServiceHandler _shop = null!;
    [Inject] private readonly IGameModesService _modes = null!;

    private ShopData? _product;

    public required CurrencyTiles Tiles { get; init; }

    protected abstract BaseTicketsPanelController Controller { get; }

    protected abstract string Placement { get; }

    protected override bool StopsTheGame => _modes.IsInGameLoopState();

    /// <summary>The video that brought it may also have paid for a battle, which begins only now.</summary>
    public void Update()
    {
        if (_product != null && IsShown && StopsTheGame)
            GamePause.Take();
    }

    protected override void OnOpened()
    {
        var data = Controller.Offer.CurrentData;
        _product = data.currentTargetShopData!;
        Controls.Price.Show(_product);
        Controls.Countdown.Follow(Controller.Offer.GetLeftTime);
        Tiles.Show(data.Bundle!.Contents());
    }

    protected override async Task<bool> Buy() =>
        await _shop.BuyProduct(_product!.ProductId, Placement, isForcedOpened: !IsOpenedByPlayer) == PurchaseStatus.Successful;

    protected override void OnClosing()
    {
        if (!IsOpenedByPlayer)
            Controller.PopupShown();
    }
}
