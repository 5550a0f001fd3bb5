/*
 * Turns an existing hit into one of the hero's weapon, keeping only damage and position; the type
 * becomes None and both inherited flags start false.
 */
namespace Zorvel.Data;

/// <summary>A hit dealt by the hero's own weapon.</summary>
public sealed class PlayerWeaponDamageData : DamageData
{
    public PlayerWeaponDamageData(DamageData damageData, PlayerWeaponType playerWeaponType)
        : base(damageData.Damage, DamageType.None)
    {
        DamagePosition = damageData.DamagePosition;
        PlayerWeaponType = playerWeaponType;
    }

    public PlayerWeaponType PlayerWeaponType { get; }

    public override string ToString() => $"PlayerWeaponType = {PlayerWeaponType}{base.ToString()}";
}
