using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;
using Zorvel.Ui;

namespace Zorvel.Meta.Fuel;

/// <summary>The fuel that the player has.</summary>
public sealed class FuelCounterUI : UiComponent
{
    [Inject] private readonly FuelCurrencyService _fuel = null!;
    [Inject] private readonly RedirectUIService _redirectUIService = null!;

    public required Label FuelCounterText { get; init; }

    /// <summary>Leads to the fuel in the shop; a counter without one only counts.</summary>
    public BaseButton? RedirectButton { get; init; }

    protected override void OnStart()
    {
        _fuel.OnAmountUpdated += Refresh;
        RedirectButton?.OnClicked += () => _redirectUIService.RedirectToFuelPurchasePlace().Forget();
        Refresh();
    }

    protected override void OnDestroy() => _fuel.OnAmountUpdated -= Refresh;

    private void Refresh() => FuelCounterText.Text = NumbersConverter.Convert(_fuel.Amount);
}
