using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Analytics;

namespace Zorvel.Services.Currencies;

/// <summary>Tickets that pay for a reward in place of a video.</summary>
public sealed class AdsTicketsCurrencyService(ICurrencyProgress progress, World world, ModeAnalytics analytics)
    : BaseCurrencyService(progress, world.Events)
{
    public override CurrencyType CurrencyType => CurrencyType.AdsTickets;

    /// <param name="place">Where they come from, as analytics names it.</param>
    public void Add(long income, string? place)
    {
        analytics.Running?.TicketsIncome(income, Amount, place);
        Add(income);
    }

    /// <summary>Without enough tickets nothing happens.</summary>
    /// <param name="place">What they are for, as analytics names it.</param>
    public void Spend(long outcome, string? place)
    {
        if (!HasEnoughCurrency(outcome))
            return;
        analytics.Running?.TicketsOutcome(outcome, Amount, place);
        Spend(outcome);
    }
}
