namespace Zorvel.Data;

/// <summary>A hit dealt by a weapon buff, such as burning.</summary>
public sealed class BuffDamageData(float damage, BuffType buffType, DamageType damageType) : DamageData(damage, damageType)
{
    public BuffType BuffType { get; } = buffType;

    public override string ToString() => $"BuffDamageData {BuffType} {base.ToString()}";
}
