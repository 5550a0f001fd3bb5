namespace Zorvel.Config;

/// <summary>When the daily offer opens, when it starts over, and what its steps give.</summary>
public sealed class DailyOfferConfig
{
    public int OfferAfterLevel;
    public int OfferRollbackAfter;
    public List<DailyOfferReward> Rewards = [];
}
