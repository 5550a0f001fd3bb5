using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The coins that buy the tower. They count when they land here.</summary>
public sealed class GeneralCoinsCounterUI : WalletUI<GeneralCoinsService>
{
    protected override event Action<Action<Node>> PositionRequested
    {
        add => FlightHandler.GeneralCoinsBarPosRequested += value;
        remove => FlightHandler.GeneralCoinsBarPosRequested -= value;
    }

    protected override void Show(long amount)
    {
        base.Show(amount);
        World.Events.Add("Wallet", "shows", Text.Text);
    }
}
