namespace Zorvel.Config;

/// <summary>The currencies of every boss's reward.</summary>
public sealed class BossCurrencyRewardsConfig
{
    public List<BossCurrencyRewards> Rewards = [];
}
