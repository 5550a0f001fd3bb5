namespace Zorvel.Data;

/// <summary>So many more saws, boomerangs, waves or shells in the volley of a booster.</summary>
public sealed record ExtraBulletBuffData(int Value, int ExtraBulletDamagePercents) : BuffData
{
    protected override object[] Values(bool formatValue) => [Value, ExtraBulletDamagePercents];
}
