namespace Zorvel.Data;

/// <summary>A hit dealt by an enemy.</summary>
public sealed class EnemyDamageData(float attackPower) : DamageData(attackPower, DamageType.None)
{
    public override string ToString() => $"EnemyDamageData.{base.ToString()}";
}
