namespace Zorvel.Data;

/// <summary>A hit dealt by a boss.</summary>
public sealed class BossDamageData(float damage) : DamageData(damage, DamageType.None)
{
    public override string ToString() => $"BossDamageData {base.ToString()}";
}
