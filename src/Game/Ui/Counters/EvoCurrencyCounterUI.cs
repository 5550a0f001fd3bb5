using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The marks of evolution that bosses drop.</summary>
public sealed class EvoCurrencyCounterUI : CurrencyCounterUI<EvoCurrencyService>;
