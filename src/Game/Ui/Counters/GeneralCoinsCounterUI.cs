using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The coins that buy the tower. They count when they land here.</summary>
public sealed class GeneralCoinsCounterUI : CurrencyCounterUI<GeneralCoinsService>
{
    protected override void Show(long amount)
    {
        base.Show(amount);
        World.Events.Add("Wallet", "shows", Text.Text);
    }
}
