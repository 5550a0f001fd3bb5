namespace Zorvel.Data;

/// <summary>The kinds of weapon a tower block can carry.</summary>
public enum WeaponType
{
    None = 0,
    Saw = 1,
    FlameThrower = 2,
    MachineGun = 3,
    Rocket = 4,
    Laser = 5,
    Boomerang = 6,
    Shocker = 7,
    CryoFlame = 8,
    PlasmaGun = 9,
}
