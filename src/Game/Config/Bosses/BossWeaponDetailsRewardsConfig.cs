namespace Zorvel.Config;

/// <summary>The weapon details of every boss's reward.</summary>
public sealed class BossWeaponDetailsRewardsConfig
{
    public List<BossWeaponDetailsRewards> Rewards = [];
}
