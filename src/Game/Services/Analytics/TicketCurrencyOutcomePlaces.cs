namespace Zorvel.Services.Analytics;

/// <summary>What tickets are spent on; the placement of the video follows.</summary>
public static class TicketCurrencyOutcomePlaces
{
    public const string ForADSReward = "rv_";
}
