namespace Zorvel.Data;

/// <summary>What is left of the speed of an enemy in the frost.</summary>
public sealed record CryoFlameSlowData(float SpeedMultiplier) : BuffData
{
    public override BuffData WithBonus(float bonus) => this with { SpeedMultiplier = SpeedMultiplier - bonus };

    protected override object[] Values(bool formatValue) => [ConvertToPercents(SpeedMultiplier)];
}
