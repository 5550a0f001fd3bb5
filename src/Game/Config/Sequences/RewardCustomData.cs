using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The additional rewards of one stage.</summary>
public sealed class RewardCustomData
{
    public int Stage;
    public List<RewardBase> Rewards = [];
}
