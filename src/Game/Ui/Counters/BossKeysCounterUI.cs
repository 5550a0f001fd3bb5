using System.Globalization;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The keys that open the way to a boss.</summary>
public sealed class BossKeysCounterUI : CurrencyCounterUI<BossKeysCurrencyService>
{
    protected override void Show(long amount) => Text.Text = amount.ToString(CultureInfo.InvariantCulture);
}
