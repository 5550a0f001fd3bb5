using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>How strong one weapon kind counts when it is the strongest of a build.</summary>
public sealed class BuildAdaptiveAtkData
{
    public WeaponType WeaponType;
    public float StrongestWeaponCoef;
}
