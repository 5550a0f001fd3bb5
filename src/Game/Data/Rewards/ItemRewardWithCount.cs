namespace Zorvel.Data;

/// <summary>Hero equipment of given kinds, each in a random number.</summary>
public sealed class ItemRewardWithCount : RewardBase
{
    public List<StuffEditorDataWithCount> StuffRewards = [];
}
