namespace Zorvel.Config;

/// <summary>What players of older versions get for weapon levels in one range.</summary>
public sealed class WeaponMigrationData
{
    public int Gems;
    public int Level;
    public int[] Scope = [];
    public float Coef;
}
