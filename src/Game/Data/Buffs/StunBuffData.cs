namespace Zorvel.Data;

/// <summary>How often the hits of a weapon and of its booster stun, and for how many seconds.</summary>
public record StunBuffData(float AttackChance, float BoosterChance, float StunTime) : BuffData
{
    public override BuffData WithBonus(float bonus) => this with { StunTime = StunTime + bonus };

    protected override object[] Values(bool formatValue) => [Percents(AttackChance), StunTime];
}
