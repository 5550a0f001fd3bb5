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
            Weapon(WeaponType.Saw, "saw", "E8483B", Localization.WeaponDescription.SAW),
            Weapon(WeaponType.FlameThrower, "flamethrower", "F2781F", Localization.WeaponDescription.FLAMETHROWER),
            Weapon(WeaponType.MachineGun, "machinegun", "E5AC14", Localization.WeaponDescription.MACHINE_GUN),
            Weapon(WeaponType.Shocker, "shocker", "3F7FDB", Localization.WeaponDescription.SHOCKER),
            Weapon(WeaponType.Rocket, "rocket", "1FA898", Localization.WeaponDescription.ROCKET),
            Weapon(WeaponType.CryoFlame, "cryo", "4FC0DF", Localization.WeaponDescription.CRYO_GUN),
            Weapon(WeaponType.Boomerang, "boomerang", "4FA82C", Localization.WeaponDescription.BOOMERANG),
            Weapon(WeaponType.Laser, "laser", "D9489A", Localization.WeaponDescription.LASER),
            Weapon(WeaponType.PlasmaGun, "plasma", "8A2BE2", Localization.WeaponDescription.PLASMA),
        ],
        Currencies = new Dictionary<CurrencyType, string>
        {
            [CurrencyType.Coins] = "ui/icon-coin",
            [CurrencyType.HardCurrency] = "ui/icon-gem",
            [CurrencyType.BossKey] = "ui/icon-key",
            [CurrencyType.Evolution] = "ui/icon-evolution",
            [CurrencyType.Dust] = "ui/icon-dust",
            [CurrencyType.Gears] = "ui/icon-gear",
            [CurrencyType.Energy] = "ui/icon-energy",
            [CurrencyType.PlayerStuff] = "ui/icon-equipment",
            [CurrencyType.GunDetails] = "ui/detail-any",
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
        var start = $"{folder}/";
        foreach (var drawing in world.Drawings.Names.Where(name => name.StartsWith(start, StringComparison.Ordinal)))
            _ = world.Drawings[drawing];
    }

    private static WeaponIcons Weapon(WeaponType weaponType, string name, string color, string description) => new(weaponType)
    {
        Preview = $"weapons/{name}",
        BuffWindow = $"weapons/{name}",
        Detail = $"ui/detail-{name}",
        DetailReward = $"ui/detail-{name}",
        LevelingTree = Evolutions($"weapons/{name}"),
        Portraits = Evolutions($"weapons/large/{name}"),
        Color = Color.Hex(color),
        Description = description,
    };

    private static string[] Evolutions(string first) => [first, $"{first}-2", $"{first}-3", $"{first}-4", $"{first}-5"];

    private static DesignIcons Design(string drawing) => new(drawing, drawing);
}
