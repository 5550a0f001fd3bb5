/*
 * Shows the fuel amount as a number and a bar, with a countdown to the next fuel. While it is
 * enabled, a change of the amount redraws everything, and a timer tick redraws only the countdown.
 * The click handler is attached once, on creation, and stays through disabling.
 */
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Currencies;

namespace Zorvel.Meta.Fuel;

/// <summary>The tank on the start button: how full it is, and when more comes.</summary>
public sealed class FuelUIComponent : UiComponent
{
    [Inject] private readonly FuelService _fuelService = null!;
    [Inject] private readonly FuelCurrencyService _fuel = null!;
    [Inject] private readonly IFuelOfferService _fuelOfferService = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required Label FuelCountText { get; init; }

    public required ProgressBar FuelBar { get; init; }

    public required Label FuelRegenText { get; init; }

    /// <summary>Opens the kit.</summary>
    public required BaseButton ProgressButton { get; init; }

    protected override void OnCreate() =>
        ProgressButton.OnClicked += () => _fuelOfferService.ShowOffersKitPanel(needPause: false, isForced: false).Forget();

    protected override void OnEnable()
    {
        _fuel.OnAmountUpdated += UpdateUI;
        _fuelService.OnTimerUpdated += UpdateTimer;
        // Events raised while it was disabled were missed, so the current state is drawn at once.
        UpdateUI();
    }

    protected override void OnDisable()
    {
        _fuel.OnAmountUpdated -= UpdateUI;
        _fuelService.OnTimerUpdated -= UpdateTimer;
    }

    private void UpdateUI()
    {
        FuelCountText.Text = $"{_fuel.Amount}/{_fuelService.MaxAmount}";
        // The cast keeps the fraction: 3 of 5 gives 0.6, not 0. A maximum of 0 divides by 1
        // instead.
        FuelBar.Value = (float)_fuel.Amount / Math.Max(_fuelService.MaxAmount, 1);
        UpdateTimer(_fuelService.TimeBeforeNextFuel);
    }

    private void UpdateTimer(TimeSpan time)
    {
        // The time is not positive when fuel is due or none is coming, and bought fuel can exceed
        // the maximum; the countdown hides in both cases.
        var isFilling = _fuel.Amount < _fuelService.MaxAmount && time > TimeSpan.Zero;
        FuelRegenText.Node.SetActive(isFilling);
        if (!isFilling)
            return;
        var timer = LocalizationUtility.GetNormalizedTimer(time, _localization, needSeconds: true);
        FuelRegenText.Text = $"+{_fuelService.AmountForStart} {_localization.Localize(Localization.Fuel.ENERGY_READY_IN)}\n{timer}";
    }
}
