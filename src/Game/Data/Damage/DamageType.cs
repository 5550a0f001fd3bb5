namespace Zorvel.Data;

/// <summary>How a hit reached its victim.</summary>
public enum DamageType
{
    None = 0,
    DirectHit = 1,
    AOE = 2,
}
