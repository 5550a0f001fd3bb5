namespace Zorvel.Data;

/// <summary>A number of equipment rolls from a portal.</summary>
public sealed class ItemRewardShop : RewardBase
{
    public int Count;
}
