using System.Globalization;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Flights;

namespace Zorvel.Modes.Boss;

/// <summary>The counter of keys, to which they fly.</summary>
public sealed class EventWalletView : UiComponent
{
    [Inject] private readonly CoinFlightHandler _flightHandler = null!;
    [Inject] private readonly BossKeysCurrencyService _keys = null!;

    public required Label CounterText { get; init; }

    public required Node Icon { get; init; }

    protected override void OnStart()
    {
        _keys.OnAmountUpdated += OnCountChanged;
        _flightHandler.BossKeyCurrencyBarPosRequested += Answer;
        OnCountChanged();
    }

    protected override void OnDestroy()
    {
        _keys.OnAmountUpdated -= OnCountChanged;
        _flightHandler.BossKeyCurrencyBarPosRequested -= Answer;
    }

    private void OnCountChanged() => CounterText.Text = _keys.Amount.ToString(CultureInfo.InvariantCulture);

    private void Answer(Action<Node> answer) => answer(Icon);
}
