namespace Zorvel.Data;

/// <summary>The growth of enemy health from one level on.</summary>
public sealed class HealthChangeCoefData
{
    public int changeHealthCoefLevel;
    public float multiplierCoef;
    public float magicCoef;
}
