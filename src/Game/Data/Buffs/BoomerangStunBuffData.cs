namespace Zorvel.Data;

/// <summary>The stun of a boomerang, whose card tells of the booster.</summary>
public sealed record BoomerangStunBuffData(float AttackChance, float BoosterChance, float StunTime)
    : StunBuffData(AttackChance, BoosterChance, StunTime)
{
    protected override object[] Values(bool formatValue) => [Percents(BoosterChance), StunTime];
}
