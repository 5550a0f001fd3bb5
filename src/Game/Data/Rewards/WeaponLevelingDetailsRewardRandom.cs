namespace Zorvel.Data;

/// <summary>A random number of weapon details of a random kind.</summary>
public sealed class WeaponLevelingDetailsRewardRandom : RewardBase
{
    public Vector2Int weaponLevelingDetailsRange;
}
