namespace Zorvel.Data;

/// <summary>The weapon details gathered for one weapon kind.</summary>
public sealed class WeaponDetailSetup
{
    public WeaponType Type;
    public int Details;
}
