namespace Zorvel.Data;

/// <summary>The weapon that one saved block carries, compared by identity.</summary>
public sealed class WeaponData
{
    public WeaponType weaponType;
    public int level;
    public int stage;
}
