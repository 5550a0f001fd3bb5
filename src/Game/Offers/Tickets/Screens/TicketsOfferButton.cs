/*
 * Lets the tickets offer's button appear from level 2 on, while the offer has a product.
 */
using Zorvel.Services;

namespace Zorvel.Offers.Tickets;

/// <summary>It never comes in the first level.</summary>
public sealed class TicketsOfferButton : BaseOfferButton
{
    [Inject] private readonly TicketsOfferPanelController _controller = null!;
    [Inject] private readonly GeneralProgressService _progress = null!;

    public override bool CanBeActive => _controller.Offer.Product != null && _progress.LevelShowNumber > 1;

    protected override TimeSpan GetLeftTime() => _controller.Offer.GetLeftTime();

    /// <summary>
    /// Closing a popup opened this way starts no pause and counts as no refusal.
    /// </summary>
    protected override Task OpenOffer() => _controller.Open(byPlayer: true);
}
