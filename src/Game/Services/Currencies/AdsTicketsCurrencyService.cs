using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Analytics;

namespace Zorvel.Services.Currencies;

/// <summary>Tickets that pay for a reward in place of a video.</summary>
public sealed class AdsTicketsCurrencyService(ICurrencyProgress progress, World world, ModeAnalytics analytics)
    : ReportedCurrencyService(progress, world)
{
    public override CurrencyType CurrencyType => CurrencyType.AdsTickets;

    protected override void ReportIncome(long income, string? place) => analytics.Running?.TicketsIncome(income, Amount, place);

    protected override void ReportOutcome(long outcome, string? place) => analytics.Running?.TicketsOutcome(outcome, Amount, place);
}
