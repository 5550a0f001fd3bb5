namespace Zorvel.Data;

/// <summary>How likely random weapon details are to be of one weapon kind.</summary>
public sealed class WeaponDetailWeight
{
    public WeaponType WeaponType;
    public float Weight;
}
