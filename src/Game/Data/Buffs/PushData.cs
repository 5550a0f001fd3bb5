namespace Zorvel.Data;

/// <summary>How likely a hit throws an enemy back, and with what impulse.</summary>
public sealed record PushData(float Chance, float PushValue) : BuffData
{
    public override BuffData WithBonus(float bonus) => this with { Chance = Chance + bonus };

    protected override object[] Values(bool formatValue) => [Percents(Chance), PushValue];
}
