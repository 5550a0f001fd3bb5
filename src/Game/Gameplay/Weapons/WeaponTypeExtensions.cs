/*
 * Turns a weapon type into fixed English text through one switch, which throws
 * ArgumentOutOfRangeException for a value without an arm, so a new type needs its own; None has
 * one and gives "Undefined" instead of throwing.
 */
using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

public static class WeaponTypeExtensions
{
    /// <summary>What the kind is called among developers.</summary>
    public static string WeaponToString(this WeaponType weaponType) => weaponType switch
    {
        WeaponType.None => "Undefined",
        WeaponType.Saw => "Saw",
        WeaponType.FlameThrower => "Flamethrower",
        WeaponType.MachineGun => "Machine Gun",
        WeaponType.Rocket => "Rocket",
        WeaponType.Laser => "Laser",
        WeaponType.Boomerang => "Boomerang",
        WeaponType.Shocker => "Shocker",
        WeaponType.CryoFlame => "Cryo Gun",
        WeaponType.PlasmaGun => "Plasma Gun",
        _ => throw new ArgumentOutOfRangeException(nameof(weaponType), weaponType, null),
    };
}
