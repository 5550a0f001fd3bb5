/*
 * Ties a hit to the booster that dealt it; the booster and its weapon data are fixed at
 * construction, while the inherited damage stays settable.
 */
namespace Zorvel.Data;

/// <summary>A hit dealt by a booster.</summary>
public sealed class BoosterDamageData : DamageData
{
    public BoosterDamageData(BoosterType boosterType, DamageType currentDamageType)
        : base(0f, currentDamageType) => BoosterType = boosterType;

    public BoosterDamageData(float damage, BoosterType boosterType, WeaponData? weaponData)
        : base(damage, DamageType.None)
    {
        BoosterType = boosterType;
        WeaponData = weaponData;
    }

    /// <summary>
    /// Takes over only the amount and position: the type becomes None, and the critical and
    /// forced-kill flags start false.
    /// </summary>
    public BoosterDamageData(DamageData damageData, BoosterType boosterType, WeaponData? weaponData)
        : this(damageData.Damage, boosterType, weaponData) => DamagePosition = damageData.DamagePosition;

    public BoosterType BoosterType { get; }
    public WeaponData? WeaponData { get; }

    public override string ToString() => $"BoosterType = {BoosterType}{base.ToString()}";
}
