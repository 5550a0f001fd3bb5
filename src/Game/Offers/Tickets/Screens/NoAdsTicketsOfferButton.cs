/*
 * Lets the no-ads tickets offer's button appear while the offer has a product, and opens its popup
 * for the player.
 */
using Zorvel.Services;

namespace Zorvel.Offers.Tickets;

/// <summary>In the first level it comes only after its popup.</summary>
public sealed class NoAdsTicketsOfferButton : BaseOfferButton
{
    [Inject] private readonly NoAdsTicketsOfferPanelController _controller = null!;
    [Inject] private readonly GeneralProgressService _progress = null!;
    [Inject] private readonly IGlobalRuntimeService _runtime = null!;

    /// <summary>
    /// LevelShowNumber 1 needs the shown flag, which the controller's Open sets; 2 and above do
    /// not.
    /// </summary>
    public override bool CanBeActive => _controller.Offer.Product != null && (_progress.LevelShowNumber > 1 || _runtime.NoAdsTicketsOfferWasShown);

    protected override TimeSpan GetLeftTime() => _controller.Offer.GetLeftTime();

    protected override Task OpenOffer() => _controller.Open(byPlayer: true);
}
