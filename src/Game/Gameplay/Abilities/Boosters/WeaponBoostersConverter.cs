/*
 * Translates between weapon types, booster types and localization keys by searching one table.
 * Lookups from a weapon go through KindOf, those from a booster through ToWeaponType, and both
 * throw ArgumentOutOfRangeException when no row matches. The grenade has no row, so only
 * ToDistanceType accepts it.
 */
using Zorvel.Data;
using Zorvel.Services;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Ties the kinds of weapon to their boosters, and both to their names.</summary>
public static class WeaponBoostersConverter
{
    /// <summary>
    /// Each weapon and each booster stands in one row only, which makes the translation work both
    /// ways: Shocker gives ShockerBooster, and ShockerBooster gives Shocker. A new weapon needs its
    /// row here before any of the methods below accept it. The search takes the first match, so a
    /// second row for the same type would never be found.
    /// </summary>
    private static readonly Kind[] Kinds =
    [
        new(WeaponType.Saw, BoosterType.SawBoost, Localization.Arms.SAW, Localization.Arms.SAW_ABILITY),
        new(WeaponType.FlameThrower, BoosterType.FlamethrowerBoost, Localization.Arms.FLAMETHROWER, Localization.Arms.FLAMETHROWER_ABILITY),
        new(WeaponType.MachineGun, BoosterType.MachineGunBoost, Localization.Arms.MACHINE_GUN, Localization.Arms.MACHINE_GUN_ABILITY),
        new(WeaponType.Rocket, BoosterType.RocketBooster, Localization.Arms.ROCKET, Localization.Arms.ROCKET_ABILITY),
        new(WeaponType.Laser, BoosterType.LaserBooster, Localization.Arms.LASER, Localization.Arms.LASER_ABILITY),
        new(WeaponType.Boomerang, BoosterType.BoomerangBooster, Localization.Arms.BOOMERANG, Localization.Arms.BOOMERANG_ABILITY),
        new(WeaponType.Shocker, BoosterType.ShockerBooster, Localization.Arms.SHOCKER, Localization.Arms.SHOCKER_ABILITY),
        new(WeaponType.CryoFlame, BoosterType.CryoFlameBooster, Localization.Arms.CRYO_GUN, Localization.Arms.CRYO_GUN_ABILITY),
        new(WeaponType.PlasmaGun, BoosterType.PlasmaGunBooster, Localization.Arms.PLASMA, Localization.Arms.PLASMA_ABILITY),
    ];

    /// <summary>Fails for the grenade, which is the hero's.</summary>
    public static WeaponType ToWeaponType(this BoosterType boosterType)
    {
        foreach (var kind in Kinds)
        {
            if (kind.Booster == boosterType)
                return kind.Weapon;
        }
        throw new ArgumentOutOfRangeException(nameof(boosterType), boosterType, null);
    }

    /// <summary>
    /// The grenade must be sorted out first, because ToWeaponType would throw for it. Any other
    /// booster takes the distance of its weapon: SawBoost becomes Saw, and the call at the end is
    /// the one for WeaponType, not this method again.
    /// </summary>
    public static WeaponDistanceType ToDistanceType(this BoosterType boosterType) =>
        boosterType == BoosterType.Grenade ? WeaponDistanceType.close : boosterType.ToWeaponType().ToDistanceType();

    public static BoosterType ToBoosterID(this WeaponType weaponType) => KindOf(weaponType).Booster;

    public static string ToLocalizationWeaponKey(this WeaponType weaponType) => KindOf(weaponType).WeaponKey;

    /// <summary>The name of its booster.</summary>
    public static string ToLocalizationWeaponAbilityKey(this WeaponType weaponType) => KindOf(weaponType).AbilityKey;

    /// <summary>
    /// Array.Find gives null when nothing matches, because Kind is a class; that null is what leads
    /// to the exception.
    /// </summary>
    private static Kind KindOf(WeaponType weaponType) =>
        Array.Find(Kinds, kind => kind.Weapon == weaponType) ?? throw new ArgumentOutOfRangeException(nameof(weaponType), weaponType, null);

    private sealed record Kind(WeaponType Weapon, BoosterType Booster, string WeaponKey, string AbilityKey);
}
