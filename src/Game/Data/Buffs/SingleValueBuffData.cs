namespace Zorvel.Data;

/// <summary>A factor on one number of a weapon or its booster.</summary>
public sealed record SingleValueBuffData(float Value) : BuffData
{
    public override BuffData WithBonus(float bonus) => this with { Value = Value + bonus };

    protected override object[] Values(bool formatValue) => [formatValue ? Value : ConvertToPercents(Value)];
}
