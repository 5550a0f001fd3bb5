using Zorvel.Progress;
using Zorvel.Services.Analytics;

namespace Zorvel.Services.Currencies;

/// <summary>A currency whose comings and goings the analytics of the running mode hears of, with the balance before them.</summary>
public abstract class ReportedCurrencyService(
    ICurrencyProgress progress, World world, ModeAnalytics analytics,
    Func<AnalyticsService, Action<long, long, string?>> income, Func<AnalyticsService, Action<long, long, string?>> outcome)
    : BaseCurrencyService(progress, world.Events)
{
    /// <param name="place">Where it comes from, as analytics names it.</param>
    public void Add(long amount, string? place)
    {
        Tell(income, amount, place);
        Add(amount);
    }

    /// <summary>Without enough of it nothing happens.</summary>
    /// <param name="place">What it is for, as analytics names it.</param>
    public void Spend(long amount, string? place)
    {
        if (!HasEnoughCurrency(amount))
            return;
        Tell(outcome, amount, place);
        Spend(amount);
    }

    private void Tell(Func<AnalyticsService, Action<long, long, string?>> report, long amount, string? place)
    {
        if (analytics.Running is { } running)
            report(running)(amount, Amount, place);
    }
}
