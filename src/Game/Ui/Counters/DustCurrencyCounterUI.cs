using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The dust that raises equipment slots.</summary>
public sealed class DustCurrencyCounterUI : CurrencyCounterUI<DustCurrencyService>;
