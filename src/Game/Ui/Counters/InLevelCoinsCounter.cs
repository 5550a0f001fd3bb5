using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Services.Coins;
using Zorvel.Ui.Flights;

namespace Zorvel.Ui.Counters;

/// <summary>The coins of the running attempt. They count when they land here.</summary>
public sealed class InLevelCoinsCounter : BaseWindow
{
    [Inject] private readonly CoinFlightHandler _flightHandler = null!;
    [Inject] private readonly InLevelCoinsService _inLevelCoinsService = null!;

    public required Label Text { get; init; }

    public required Node CoinsFlightTarget { get; init; }

    protected override void OnAwake()
    {
        base.OnAwake();
        _inLevelCoinsService.OnCoinsInCurrentAttemptUpdated += UpdateCoins;
        _flightHandler.InLevelCoinsBarPosRequested += Answer;
        UpdateCoins(_inLevelCoinsService.CoinsInCurrentAttempt);
    }

    protected override void OnDestroy()
    {
        _inLevelCoinsService.OnCoinsInCurrentAttemptUpdated -= UpdateCoins;
        _flightHandler.InLevelCoinsBarPosRequested -= Answer;
    }

    private void UpdateCoins(int coins) => Text.Text = coins.ToString(CultureInfo.InvariantCulture);

    private void Answer(Action<Node> answer) => answer(CoinsFlightTarget);
}
