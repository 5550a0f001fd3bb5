using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The rewards of one boss, counted from 1, and whether bosses start over after it.</summary>
public sealed class BossRewardEntry
{
    public int BossIndex;
    public bool IsCycle;
    public List<RewardBase> Reward = [];
}
