namespace Zorvel.Data;

/// <summary>How a value grows from one level on: by a multiple of a power of the levels passed.</summary>
public readonly record struct EnemyGrowthSegment(int FromLevel, float Multiplier, float Power)
{
    public float Factor(int toLevel) => Multiplier * MathF.Pow(toLevel - FromLevel, Power) + 1;
}
