/*
 * Translates the weapon words in table cells into weapon kinds for the converters of weapon kits
 * and weapon parameters.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>The names that the tables give the weapon kinds.</summary>
public static class WeaponWords
{
    /// <summary>
    /// Case and spaces count in a lookup, and some words differ from the enum names, as "Flame"
    /// does from FlameThrower.
    /// </summary>
    public static IReadOnlyDictionary<string, WeaponType> All { get; } = new Dictionary<string, WeaponType>
    {
        ["Saw"] = WeaponType.Saw,
        ["Flame"] = WeaponType.FlameThrower,
        ["Machinegun"] = WeaponType.MachineGun,
        ["Rocket"] = WeaponType.Rocket,
        ["Laser"] = WeaponType.Laser,
        ["Boomerang"] = WeaponType.Boomerang,
        ["Shocker"] = WeaponType.Shocker,
        ["Cryo Flame"] = WeaponType.CryoFlame,
        ["Plasma Gun"] = WeaponType.PlasmaGun,
    };
}
