using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The gears that raise weapons and the backpack.</summary>
public sealed class GearsCurrencyCounterUI : CurrencyCounterUI<GearsCurrencyService>;
