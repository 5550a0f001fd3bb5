namespace Zorvel.Progress.Server;

/// <summary>What a letter can carry: currencies, then equipment designs, then weapon details.</summary>
public enum CollectableType
{
    HardCurrency = 0,
    BossKeys = 1,
    EvolutionCurrency = 2,
    Dust = 3,
    Gears = 4,
    NoAds = 5,
    Weapon = 6,
    Booster = 7,
    TopClothes = 8,
    BodyClothes = 9,
    Saw = 10,
    FlameThrower = 11,
    MachineGun = 12,
    Rocket = 13,
    Laser = 14,
    Boomerang = 15,
    Shocker = 16,
    CryoFlame = 17,
    PlasmaGun = 18,
    FuelCurrency = 19,
    AdsTickets = 20,
}
