using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The account-wide levels of every weapon kind.</summary>
public sealed class WeaponGlobalLevelingConfig
{
    public WeaponLevelingData[] Saw = [];
    public WeaponLevelingData[] FlameThrower = [];
    public WeaponLevelingData[] MachineGun = [];
    public WeaponLevelingData[] Rocket = [];
    public WeaponLevelingData[] Laser = [];
    public WeaponLevelingData[] Boomerang = [];
    public WeaponLevelingData[] Shocker = [];
    public WeaponLevelingData[] CryoFlame = [];
    public WeaponLevelingData[] PlasmaGun = [];

    public WeaponLevelingData[]? GetWeaponLevelingData(WeaponType weaponType) => weaponType switch
    {
        WeaponType.Saw => Saw,
        WeaponType.FlameThrower => FlameThrower,
        WeaponType.MachineGun => MachineGun,
        WeaponType.Rocket => Rocket,
        WeaponType.Laser => Laser,
        WeaponType.Boomerang => Boomerang,
        WeaponType.Shocker => Shocker,
        WeaponType.CryoFlame => CryoFlame,
        WeaponType.PlasmaGun => PlasmaGun,
        _ => null,
    };
}
