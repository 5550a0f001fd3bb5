namespace Zorvel.Data;

/// <summary>A hit dealt by a weapon on the tower.</summary>
public sealed class WeaponDamageData(WeaponType weaponType, DamageType damageType) : DamageData(0f, damageType)
{
    public WeaponType WeaponType { get; } = weaponType;
    public WeaponData? WeaponData { get; set; }

    public override string ToString() => $"WeaponType = {WeaponType}{base.ToString()}";
}
