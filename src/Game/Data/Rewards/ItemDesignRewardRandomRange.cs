namespace Zorvel.Data;

/// <summary>A random number of random designs.</summary>
public sealed class ItemDesignRewardRandomRange : RewardBase
{
    public Vector2Int ItemDesignsRange;
}
