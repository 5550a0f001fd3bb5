/*
 * Reads the weapon evolution sheet into one flat list that holds the rows of all weapon kinds.
 * Convert chooses the sheet by version, and ReadWeapon builds each entry with the help of
 * ReadPrice and ReadAttack. WeaponConfigService later picks rows by their position within a kind,
 * so the rows of a kind must stand in the order of their evolution levels.
 */
using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>Reads price and strength of every weapon.</summary>
public sealed class WeaponParamConverter(ISheetSource sheets) : TableConverter<WeaponParamConfig>(sheets, "Weapon param config")
{
    private const string DEVELOPMENT_VERSION_1_SHEET = "11503441";
    private const string DEVELOPMENT_VERSION_2_SHEET = "2023408609";

    protected override async Task<WeaponParamConfig> Convert(int version)
    {
        // Version 1 has its own sheet and every other version shares the second; both lie in the
        // same document.
        var sheet = await Read(
            SheetConst.GAME_ID, "weapon-evolutions.csv", version == 1 ? DEVELOPMENT_VERSION_1_SHEET : DEVELOPMENT_VERSION_2_SHEET);
        return new WeaponParamConfig { Data = sheet.Read(ReadWeapon) };
    }

    private static WeaponParamConfig.WeaponData ReadWeapon(SheetRow row)
    {
        // Read once and used twice, so that the row and its price data name the same kind.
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

    /// <summary>
    /// Sets all six fields, so the defaults of the config class, such as a critical chance of 0.02,
    /// do not survive for rows read here. The attack power is read as a whole number and then
    /// widened to float.
    /// </summary>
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
