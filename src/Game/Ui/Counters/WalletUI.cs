using Zorvel.Services.Currencies;
using Zorvel.Ui.Flights;

namespace Zorvel.Ui.Counters;

/// <summary>A counter to which its currency flies.</summary>
public abstract class WalletUI<TCurrency> : CurrencyCounterUI<TCurrency> where TCurrency : BaseCurrencyService
{
    [Inject] private readonly CoinFlightHandler _flightHandler = null!;

    /// <summary>The question of the flights that this counter answers.</summary>
    protected abstract event Action<Action<Node>> PositionRequested;

    public required Node TargetFlyingTransform { get; init; }

    protected CoinFlightHandler FlightHandler => _flightHandler;

    protected override void OnStart()
    {
        base.OnStart();
        PositionRequested += Answer;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        PositionRequested -= Answer;
    }

    private void Answer(Action<Node> answer) => answer(TargetFlyingTransform);
}
