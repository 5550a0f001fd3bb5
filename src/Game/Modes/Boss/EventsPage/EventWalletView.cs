using System.Globalization;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Counters;

namespace Zorvel.Modes.Boss;

/// <summary>The keys that open the way to a boss.</summary>
public sealed class EventWalletView : WalletUI<BossKeysCurrencyService>
{
    protected override event Action<Action<Node>> PositionRequested
    {
        add => FlightHandler.BossKeyCurrencyBarPosRequested += value;
        remove => FlightHandler.BossKeyCurrencyBarPosRequested -= value;
    }

    protected override void Show(long amount) => Text.Text = amount.ToString(CultureInfo.InvariantCulture);
}
