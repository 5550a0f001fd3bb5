namespace Zorvel.Data;

/// <summary>To how many more enemies the beam jumps, with what part of its damage.</summary>
public sealed record LaserAdditionalBulletBuffData(int EnemiesCount, float DamagePercent) : BuffData
{
    protected override object[] Values(bool formatValue) =>
        [EnemiesCount, formatValue ? DamagePercent : ConvertToPercents(DamagePercent)];
}
