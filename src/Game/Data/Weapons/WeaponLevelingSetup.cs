namespace Zorvel.Data;

/// <summary>The account-wide level of one weapon kind.</summary>
public sealed class WeaponLevelingSetup
{
    public WeaponType Type;
    public int Level;
}
