namespace Zorvel.Data;

/// <summary>What is left of an enemy's speed after a bullet, and after the booster's splash.</summary>
public sealed record PlasmaGunSlowBuffData(float BulletSlowPercent, float PlashSlowPercent) : BuffData
{
    public override BuffData WithBonus(float bonus) =>
        this with { BulletSlowPercent = BulletSlowPercent - bonus, PlashSlowPercent = PlashSlowPercent - bonus };

    protected override object[] Values(bool formatValue) =>
        [ConvertToPercents(BulletSlowPercent), ConvertToPercents(PlashSlowPercent)];
}
