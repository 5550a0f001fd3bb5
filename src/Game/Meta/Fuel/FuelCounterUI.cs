using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;
using Zorvel.Ui;
using Zorvel.Ui.Counters;

namespace Zorvel.Meta.Fuel;

/// <summary>The fuel that the player has.</summary>
public sealed class FuelCounterUI : CurrencyCounterUI<FuelCurrencyService>
{
    [Inject] private readonly RedirectUIService _redirectUIService = null!;

    /// <summary>Leads to the fuel in the shop; a counter without one only counts.</summary>
    public BaseButton? RedirectButton { get; init; }

    protected override void OnStart()
    {
        base.OnStart();
        RedirectButton?.OnClicked += () => _redirectUIService.RedirectToFuelPurchasePlace().Forget();
    }
}
