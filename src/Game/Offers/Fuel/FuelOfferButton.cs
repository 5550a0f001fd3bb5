namespace Zorvel.Offers.Fuel;

/// <summary>Stands on the home screen while the fuel offer runs, and opens the kit.</summary>
public sealed class FuelOfferButton : BaseOfferButton
{
    [Inject] private readonly IFuelOfferService _service = null!;

    public override bool CanBeActive => _service.IsOfferActive();

    protected override TimeSpan GetLeftTime() => _service.GetLeftTime();

    protected override Task OpenOffer() => _service.ShowOffersKitPanel(needPause: false, isForced: false);
}
