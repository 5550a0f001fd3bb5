using Zorvel.Shop;

namespace Zorvel.Services.Rewards;

/// <summary>Hero equipment of given kinds, each in a random number.</summary>
public sealed class ItemRewardWithCount : RewardBase
{
    public List<StuffEditorDataWithCount> StuffRewards = [];
}
