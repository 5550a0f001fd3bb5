using Zorvel.Progress;

namespace Zorvel.Services.Currencies;

/// <summary>A currency whose comings and goings analytics hears of, with the balance before them.</summary>
public abstract class ReportedCurrencyService(ICurrencyProgress progress, World world) : BaseCurrencyService(progress, world.Events)
{
    /// <param name="place">Where it comes from, as analytics names it.</param>
    public void Add(long income, string? place)
    {
        ReportIncome(income, place);
        Add(income);
    }

    /// <summary>Without enough of it nothing happens.</summary>
    /// <param name="place">What it is for, as analytics names it.</param>
    public void Spend(long outcome, string? place)
    {
        if (!HasEnoughCurrency(outcome))
            return;
        ReportOutcome(outcome, place);
        Spend(outcome);
    }

    protected abstract void ReportIncome(long income, string? place);

    protected abstract void ReportOutcome(long outcome, string? place);
}
