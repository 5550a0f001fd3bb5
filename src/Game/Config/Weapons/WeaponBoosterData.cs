namespace Zorvel.Config;

/// <summary>Strength and price of a weapon's booster.</summary>
public sealed class WeaponBoosterData
{
    public float BoosterCoef;
    public int AbilityCost;
}
