using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The rewards of one stage.</summary>
public sealed class RewardStageData
{
    public int Stage;
    public List<RewardBase> Rewards = [];
}
