using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Analytics;

namespace Zorvel.Services.Currencies;

/// <summary>What starting a level costs.</summary>
public sealed class FuelCurrencyService(ICurrencyProgress progress, World world, ModeAnalytics analytics)
    : ReportedCurrencyService(progress, world)
{
    public override CurrencyType CurrencyType => CurrencyType.Fuel;

    protected override void ReportIncome(long income, string? place) => analytics.Running?.FuelIncome(income, Amount, place);

    protected override void ReportOutcome(long outcome, string? place) => analytics.Running?.FuelOutcome(outcome, Amount, place);
}
