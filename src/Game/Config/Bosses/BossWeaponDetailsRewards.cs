using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The weapon details of one boss's reward.</summary>
public sealed class BossWeaponDetailsRewards
{
    public int BossIndex;
    public List<RewardBase> Reward = [];
}
