namespace Zorvel.Data;

/// <summary>A number of weapon detail rolls from a portal.</summary>
public sealed class WeaponDetailsRewardShop : RewardBase
{
    public int Count;
}
