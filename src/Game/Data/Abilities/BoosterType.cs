namespace Zorvel.Data;

/// <summary>The special attacks bought with battle energy: the hero's grenade and one for each weapon kind.</summary>
public enum BoosterType
{
    None = 0,
    SawBoost = 1,
    FlamethrowerBoost = 2,
    MachineGunBoost = 3,
    Grenade = 4,
    RocketBooster = 5,
    LaserBooster = 6,
    BoomerangBooster = 7,
    ShockerBooster = 8,
    CryoFlameBooster = 9,
    PlasmaGunBooster = 10,
}
