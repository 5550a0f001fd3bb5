namespace Zorvel.Data;

/// <summary>How an enemy explodes when it dies, with a part of its full health as damage.</summary>
public sealed record LaserExplosionData(float Radius, float EnemyHealthPercent, float Chance) : BuffData
{
    protected override object[] Values(bool formatValue) => [Radius, Percents(EnemyHealthPercent), Percents(Chance)];
}
