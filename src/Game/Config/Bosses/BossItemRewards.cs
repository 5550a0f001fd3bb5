using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The equipment of one boss's reward.</summary>
public sealed class BossItemRewards
{
    public int BossIndex;
    public List<RewardBase> Reward = [];
}
