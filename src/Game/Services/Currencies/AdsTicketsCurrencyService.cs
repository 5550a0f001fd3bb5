using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Analytics;

namespace Zorvel.Services.Currencies;

/// <summary>Tickets that pay for a reward in place of a video.</summary>
public sealed class AdsTicketsCurrencyService(ICurrencyProgress progress, World world, ModeAnalytics analytics)
    : ReportedCurrencyService(progress, world, analytics, static to => to.TicketsIncome, static to => to.TicketsOutcome)
{
    public override CurrencyType CurrencyType => CurrencyType.AdsTickets;
}
