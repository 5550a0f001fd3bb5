namespace Zorvel.Data;

/// <summary>A hit dealt by the bomb bubble.</summary>
public sealed class BubbleBoosterDamageData(float damage) : DamageData(damage, DamageType.None)
{
    public override string ToString() => $"Bubble booster{base.ToString()}";
}
