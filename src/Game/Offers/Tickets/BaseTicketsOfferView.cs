/*
 * Holds the cards and the buttons of both tickets offers. The base card takes product, price and
 * countdown from its Offer and leaves the bundle to Show, which one card writes as text and the
 * other lays out on tiles. The buttons reach the offer through their panel controller, can be
 * active only while it has a product, and open its popup as the player's own act.
 */
using Zorvel.Data;
using Zorvel.Services;

namespace Zorvel.Offers.Tickets;

/// <summary>The card of an offer of tickets.</summary>
public abstract class BaseTicketsOfferView : BaseOfferView
{
    /// <summary>
    /// Null while no window is open, its bundle is lost or tickets are switched off.
    /// </summary>
    public override ShopData? Data => Offer.Product;

    public override PlaceType PlaceType => PlaceType.None;

    protected abstract BaseTicketsOffer Offer { get; }

    protected sealed override void Fill(ShopData product)
    {
        Controls.Price.Show(product);
        Controls.Countdown.Follow(Offer.GetLeftTime);
        // Offer.Product is null without a Bundle, so a card filled from Data has one here.
        Show(Offer.CurrentData.Bundle!);
    }

    protected abstract void Show(TicketsBundle bundle);
}

/// <summary>Tells its tickets in words.</summary>
public sealed class NoAdsTicketsOfferView : BaseTicketsOfferView
{
    [Inject] private readonly NoAdsTicketsOfferService _offer = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required Label TicketsRewardText { get; init; }

    protected override BaseTicketsOffer Offer => _offer;

    protected override void Show(TicketsBundle bundle) =>
        TicketsRewardText.Text = _localization.Localize(Localization.Tickets.TICKETS_REWARD_DESCRIPTION, bundle.TicketsReward);
}

/// <summary>Shows its tickets and what comes with them on tiles.</summary>
public sealed class TicketsOfferView : BaseTicketsOfferView
{
    [Inject] private readonly TicketsOfferService _offer = null!;

    public required CurrencyTiles Tiles { get; init; }

    protected override BaseTicketsOffer Offer => _offer;

    protected override void Show(TicketsBundle bundle) => Tiles.Show(bundle.Contents());
}

/// <summary>In the first level it comes only after its popup.</summary>
public sealed class NoAdsTicketsOfferButton : BaseOfferButton
{
    [Inject] private readonly NoAdsTicketsOfferPanelController _controller = null!;
    [Inject] private readonly GeneralProgressService _progress = null!;
    [Inject] private readonly IGlobalRuntimeService _runtime = null!;

    /// <summary>
    /// At level 1 the popup must have been shown first; from level 2 on the product alone decides.
    /// </summary>
    public override bool CanBeActive => _controller.Offer.Product != null && (_progress.LevelShowNumber > 1 || _runtime.NoAdsTicketsOfferWasShown);

    protected override TimeSpan GetLeftTime() => _controller.Offer.GetLeftTime();

    /// <summary>
    /// A popup opened by the player skips PopupShown on closing, so it counts as no refusal and
    /// starts no pause.
    /// </summary>
    protected override Task OpenOffer() => _controller.Open(byPlayer: true);
}

/// <summary>It never comes in the first level.</summary>
public sealed class TicketsOfferButton : BaseOfferButton
{
    [Inject] private readonly TicketsOfferPanelController _controller = null!;
    [Inject] private readonly GeneralProgressService _progress = null!;

    /// <summary>
    /// Level 1 is shut out even with a product; level 2 is the first that passes.
    /// </summary>
    public override bool CanBeActive => _controller.Offer.Product != null && _progress.LevelShowNumber > 1;

    protected override TimeSpan GetLeftTime() => _controller.Offer.GetLeftTime();

    protected override Task OpenOffer() => _controller.Open(byPlayer: true);
}
