namespace Zorvel.Config;

/// <summary>The equipment of every boss's reward.</summary>
public sealed class BossItemRewardsConfig
{
    public List<BossItemRewards> Rewards = [];
}
