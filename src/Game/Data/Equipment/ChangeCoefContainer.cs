namespace Zorvel.Data;

/// <summary>The growth of an equipment effect from one level on.</summary>
public sealed class ChangeCoefContainer
{
    public int ChangeCoefLevel;
    public float MultiplierCoef;
    public float MagicCoef;
}
