namespace Zorvel.Data;

/// <summary>A random number of random pieces of hero equipment.</summary>
public sealed class ItemRewardRandomRange : RewardBase
{
    public Vector2Int ItemsRange;
}
