using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The currencies of one boss's reward.</summary>
public sealed class BossCurrencyRewards
{
    public int BossIndex;
    public List<RewardBase> Reward = [];
}
