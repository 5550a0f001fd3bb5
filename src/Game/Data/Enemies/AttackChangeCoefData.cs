namespace Zorvel.Data;

/// <summary>The growth of enemy attack from one level on.</summary>
public sealed class AttackChangeCoefData
{
    public int changeAttackCoefLevel;
    public float multiplierCoef;
    public float magicCoef;
}
