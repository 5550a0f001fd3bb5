using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Price and strength of every weapon; the nth row of a kind holds its nth evolution level.</summary>
public sealed class WeaponParamConfig : INeedsRows
{
    public List<WeaponData> Data = [];

    bool INeedsRows.HasRows => Data.Count > 0;

    /// <summary>Price and strength of one weapon kind at one evolution level.</summary>
    public sealed class WeaponData
    {
        public int Number;
        public WeaponType WeaponType;
        public WeaponPriceData PriceData = new();
        public WeaponBoosterData BoosterData = new();
        public WeaponUpgradePriceConfig PriceConfig;
        public WeaponUpgradeAttackConfig AttackConfig = new();
    }
}

/// <summary>What buying a weapon costs.</summary>
public sealed class WeaponPriceData
{
    public WeaponType Weapon;
    public int Price;
}

/// <summary>Strength and price of a weapon's booster.</summary>
public sealed class WeaponBoosterData
{
    public float BoosterCoef;
    public int AbilityCost;
}

/// <summary>How a weapon attacks at one evolution level.</summary>
public sealed class WeaponUpgradeAttackConfig
{
    public float StartAttackPower;
    public float CritChance = 0.02f;
    public float CritDamageScale = 1.5f;
    public float UpgradeCoef;
    public float AttackTime;
    public float ReloadTime;
}

/// <summary>What upgrading and evolving a weapon costs at one evolution level.</summary>
public struct WeaponUpgradePriceConfig
{
    public float StartPrice;
    public int EvolutionPrice;
    public float UpgradeCoef;
}

/// <summary>Reads price and strength of every weapon.</summary>
public sealed class WeaponParamConverter(ISheetSource sheets) : TableConverter<WeaponParamConfig>(sheets, "Weapon param config")
{
    private const string DEVELOPMENT_VERSION_1_SHEET = "11503441";
    private const string DEVELOPMENT_VERSION_2_SHEET = "2023408609";

    protected override async Task<WeaponParamConfig> Convert(int version)
    {
        var sheet = await Read(
            SheetConst.GAME_ID, "weapon-evolutions.csv", version == 1 ? DEVELOPMENT_VERSION_1_SHEET : DEVELOPMENT_VERSION_2_SHEET);
        return new WeaponParamConfig { Data = sheet.Read(ReadWeapon) };
    }

    private static WeaponParamConfig.WeaponData ReadWeapon(SheetRow row)
    {
        var weapon = row.Word("Weapon", WeaponWords.All);
        return new WeaponParamConfig.WeaponData
        {
            Number = row.Int("Level"),
            WeaponType = weapon,
            PriceData = new WeaponPriceData { Weapon = weapon, Price = row.Int("Buy_Price") },
            PriceConfig = ReadPrice(row),
            AttackConfig = ReadAttack(row),
            BoosterData = new WeaponBoosterData
            {
                BoosterCoef = row.Float("BoosterCoef"),
                AbilityCost = row.Int("Ability_Cost"),
            },
        };
    }

    private static WeaponUpgradePriceConfig ReadPrice(SheetRow row) => new()
    {
        StartPrice = row.Float("Start_Price"),
        EvolutionPrice = row.Int("Evolution_Price"),
        UpgradeCoef = row.Float("Upgrade_Coef_Price"),
    };

    private static WeaponUpgradeAttackConfig ReadAttack(SheetRow row) => new()
    {
        StartAttackPower = row.Int("Start_Attack_Power"),
        CritChance = row.Float("Crit_Chance"),
        CritDamageScale = row.Float("Crit_Damage_Scale"),
        UpgradeCoef = row.Float("Upgrade_Coef_Attack"),
        AttackTime = row.Float("Attack_Time"),
        ReloadTime = row.Float("Reload_Time"),
    };
}

/// <summary>The names that the tables give the weapon kinds.</summary>
public static class WeaponWords
{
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
