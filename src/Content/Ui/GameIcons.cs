using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Content.Ui;

/// <summary>The drawings that stand for weapons, currencies, boosters and equipment.</summary>
public static class GameIcons
{
    public static IconsConfig Config { get; } = new()
    {
        Weapons =
        [
            Weapon(WeaponType.Saw, "weapons/saw", "saw", "8FA9BD", Localization.Arms.SAW),
            Weapon(WeaponType.FlameThrower, "weapons/flamethrower", "flamethrower", "FFB02E", Localization.Arms.FLAMETHROWER),
            Weapon(WeaponType.MachineGun, "weapons/machinegun", "machinegun", "FFC531", Localization.Arms.MACHINE_GUN),
            Weapon(WeaponType.Shocker, "weapons/shocker", "shocker", "8CF3FF", Localization.Arms.SHOCKER),
            Weapon(WeaponType.CryoFlame, "weapons/cryo", "cryo", "9BE4F7", Localization.Arms.CRYO_GUN),
            Weapon(WeaponType.Rocket, "weapons/rocket", "rocket", "E8483B", Localization.Arms.ROCKET),
            Weapon(WeaponType.Boomerang, "weapons/boomerang", "boomerang", "DF932F", Localization.Arms.BOOMERANG),
            Weapon(WeaponType.Laser, "weapons/laser", "laser", "FF7A5C", Localization.Arms.LASER),
            Weapon(WeaponType.PlasmaGun, "weapons/plasma", "plasma", "E46BFF", Localization.Arms.PLASMA),
        ],
        Currencies = new Dictionary<CurrencyType, string>
        {
            [CurrencyType.Coins] = "ui/icon-coin",
            [CurrencyType.HardCurrency] = "ui/icon-gem",
            [CurrencyType.BossKey] = "ui/icon-key",
            [CurrencyType.Evolution] = "ui/icon-up",
            [CurrencyType.Dust] = "ui/icon-dust",
            [CurrencyType.Gears] = "ui/icon-gear",
            [CurrencyType.Energy] = "ui/icon-energy",
            [CurrencyType.PlayerStuff] = "ui/icon-equipment",
            [CurrencyType.GunDetails] = "ui/icon-weapon",
            [CurrencyType.Fuel] = "ui/icon-fuel",
            [CurrencyType.AdsTickets] = "ui/icon-ticket",
            [CurrencyType.Exp] = "ui/icon-exp",
        },
        Boosters = new Dictionary<BoosterType, string>
        {
            [BoosterType.Grenade] = "ui/booster-grenade",
            [BoosterType.SawBoost] = "ui/booster-saw",
            [BoosterType.FlamethrowerBoost] = "ui/booster-flamethrower",
            [BoosterType.MachineGunBoost] = "ui/booster-machinegun",
            [BoosterType.RocketBooster] = "ui/booster-rocket",
            [BoosterType.LaserBooster] = "ui/booster-laser",
            [BoosterType.BoomerangBooster] = "ui/booster-boomerang",
            [BoosterType.ShockerBooster] = "ui/booster-shocker",
            [BoosterType.CryoFlameBooster] = "ui/booster-cryo",
            [BoosterType.PlasmaGunBooster] = "ui/booster-plasma",
        },
        Designs = new Dictionary<PlayerStuffType, DesignIcons>
        {
            [PlayerStuffType.Weapon] = Design("equipment/design-gun"),
            [PlayerStuffType.Booster] = Design("equipment/design-grenade"),
            [PlayerStuffType.TopClothes] = Design("equipment/design-hat"),
            [PlayerStuffType.BodyClothes] = Design("equipment/design-suit"),
            [PlayerStuffType.Random] = Design("equipment/design-any"),
        },
        TotalFreeze = "effects/ice-block",
        NoAds = "ui/icon-no-ads",
    };

    /// <summary>Has all of them loaded with the template that is being built, for those that show whatever comes.</summary>
    public static void Need(World world)
    {
        foreach (var drawing in Config.Drawings)
            _ = world.Drawings[drawing];
    }

    /// <summary>The same for all drawings of a folder, of which a table names one or another.</summary>
    public static void NeedFolder(World world, string folder)
    {
        foreach (var drawing in world.Drawings.Names.Where(name => name.StartsWith($"{folder}/")))
            _ = world.Drawings[drawing];
    }

    private static WeaponIcons Weapon(WeaponType weaponType, string drawing, string name, string color, string description) => new(weaponType)
    {
        Preview = drawing,
        EvoWeaponButton = drawing,
        BuffWindow = drawing,
        ActiveForBaseLeveling = drawing,
        Detail = drawing,
        DetailReward = drawing,
        LevelingTree = [drawing, $"weapons/{name}-2", $"weapons/{name}-3", $"weapons/{name}-4", $"weapons/{name}-5"],
        Color = Color.Hex(color),
        Description = description,
    };

    private static DesignIcons Design(string drawing) => new(drawing, drawing);
}
