namespace Zorvel.Data;

/// <summary>A buff choice that is still to be offered for one weapon kind.</summary>
public sealed class BuffLevel
{
    public WeaponType weaponType;
    public int levelIndex;
}
