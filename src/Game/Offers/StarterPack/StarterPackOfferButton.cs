/*
 * Puts the starter pack on the home screen, taking its state and time from StarterPackService and
 * opening its popup through OfferPopups.
 */
using Zorvel.Framework.Panels;
using Zorvel.Services;

namespace Zorvel.Offers.StarterPack;

/// <summary>In the first level it comes only after its popup.</summary>
public sealed class StarterPackOfferButton : BaseOfferButton
{
    [Inject] private readonly StarterPackService _service = null!;
    [Inject] private readonly OfferPopups _popups = null!;
    [Inject] private readonly GeneralProgressService _progress = null!;
    [Inject] private readonly IGlobalRuntimeService _runtime = null!;

    /// <summary>
    /// At LevelShowNumber 1 it also needs StarterPackOfferWasShown; from 2 on, a running offer with
    /// a product is enough.
    /// </summary>
    public override bool CanBeActive =>
        _service.CanShow() && _service.Product != null && (_progress.LevelShowNumber > 1 || _runtime.StarterPackOfferWasShown);

    protected override TimeSpan GetLeftTime() => _service.GetLeftTime();

    protected override Task OpenOffer() => _popups.Show<StarterPackOfferPanel>(PanelName.StarterPackOfferPanel, byPlayer: true);
}
