using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Analytics;

namespace Zorvel.Services.Currencies;

/// <summary>What starting a level costs.</summary>
public sealed class FuelCurrencyService(ICurrencyProgress progress, World world, ModeAnalytics analytics)
    : ReportedCurrencyService(progress, world, analytics, static to => to.FuelIncome, static to => to.FuelOutcome)
{
    public override CurrencyType CurrencyType => CurrencyType.Fuel;
}
