using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Analytics;

namespace Zorvel.Services.Currencies;

/// <summary>What starting a level costs.</summary>
public sealed class FuelCurrencyService(ICurrencyProgress progress, World world, ModeAnalytics analytics)
    : BaseCurrencyService(progress, world.Events)
{
    public override CurrencyType CurrencyType => CurrencyType.Fuel;

    /// <param name="place">Where it comes from, as analytics names it.</param>
    public void Add(long income, string? place)
    {
        analytics.Running?.FuelIncome(income, Amount, place);
        Add(income);
    }

    /// <summary>Without enough fuel nothing happens.</summary>
    /// <param name="place">What it is for, as analytics names it.</param>
    public void Spend(long outcome, string? place)
    {
        if (!HasEnoughCurrency(outcome))
            return;
        analytics.Running?.FuelOutcome(outcome, Amount, place);
        Spend(outcome);
    }

    public void SetAmount(int value) => Amount = value;
}
