using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Flights;

namespace Zorvel.Ui.Counters;

/// <summary>The coins that buy the tower. They count when they land here.</summary>
public sealed class GeneralCoinsCounterUI : BaseUIItem
{
    [Inject] private readonly CoinFlightHandler _flightHandler = null!;
    [Inject] private readonly GeneralCoinsService _generalCoinsService = null!;

    public required Label Text { get; init; }

    public required Node TargetFlyingTransform { get; init; }

    protected override void OnStart()
    {
        _generalCoinsService.OnAmountUpdated += Refresh;
        _flightHandler.GeneralCoinsBarPosRequested += Answer;
        Refresh();
    }

    protected override void OnDestroy()
    {
        _generalCoinsService.OnAmountUpdated -= Refresh;
        _flightHandler.GeneralCoinsBarPosRequested -= Answer;
    }

    private void Refresh()
    {
        Text.Text = NumbersConverter.Convert(_generalCoinsService.Amount);
        World.Events.Add("Wallet", "shows", Text.Text);
    }

    private void Answer(Action<Node> answer) => answer(TargetFlyingTransform);
}
