namespace Zorvel.Data;

/// <summary>Weapon details of one weapon kind.</summary>
public sealed class WeaponLevelingDetailsReward : RewardBase
{
    public WeaponType weaponType;
    public int count;
}
