namespace Zorvel.Data;

/// <summary>How an enemy burns: each tick deals a multiple of the hero's attack.</summary>
public sealed record FlameThrowerBurningData(float Damage, float Duration, float TimeBetweenDamage) : BuffData
{
    protected override object[] Values(bool formatValue) => [Percents(Damage), Duration, TimeBetweenDamage];
}
