namespace Zorvel.Data;

/// <summary>Fixed pieces of hero equipment.</summary>
public sealed class ItemReward : RewardBase
{
    public List<StuffEditorData> StuffRewards = [];
}
