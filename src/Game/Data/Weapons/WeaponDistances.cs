/*
 * Sorts weapon kinds into three reaches, which WeaponConfig.DistanceType passes on. None and
 * unlisted kinds throw, so a new WeaponType needs an arm here.
 */
namespace Zorvel.Data;

public static class WeaponDistances
{
    public static WeaponDistanceType ToDistanceType(this WeaponType weaponType) => weaponType switch
    {
        WeaponType.Saw or WeaponType.Boomerang or WeaponType.Shocker => WeaponDistanceType.close,
        WeaponType.FlameThrower or WeaponType.Laser or WeaponType.CryoFlame => WeaponDistanceType.medium,
        WeaponType.MachineGun or WeaponType.Rocket or WeaponType.PlasmaGun => WeaponDistanceType.far,
        _ => throw new ArgumentOutOfRangeException(nameof(weaponType), weaponType, null),
    };
}
