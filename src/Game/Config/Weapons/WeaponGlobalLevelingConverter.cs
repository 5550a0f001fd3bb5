/*
 * Builds the account-wide weapon levels from a document that has one sheet for each weapon kind.
 * Convert picks the document by version, then ReadLevels loads one sheet at a time and passes its
 * rows to ReadLevel. The sheet ids stay the same whatever the version; only the document changes.
 * A level's weapon kind follows from the sheet it came from, not from a column, while its buff is
 * a word that BuffWords translates.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads the account-wide levels of every weapon kind.</summary>
public sealed class WeaponGlobalLevelingConverter(ISheetSource sheets)
    : TableConverter<WeaponGlobalLevelingConfig>(sheets, "Weapon global leveling config")
{
    /// <summary>
    /// Convert pairs each id with a file name and a field. Mixing up two of them still compiles,
    /// but gives one weapon the levels of another.
    /// </summary>
    private const string SAW_SHEET = "490098476";
    private const string BOOMERANG_SHEET = "573471217";
    private const string SHOCK_SHEET = "854066676";
    private const string FLAME_SHEET = "674917706";
    private const string LASER_SHEET = "159584325";
    private const string CRYO_SHEET = "1205274689";
    private const string MACHINEGUN_SHEET = "713052150";
    private const string ROCKET_SHEET = "744817082";
    private const string PLASMAGUN_SHEET = "1557847600";

    /// <summary>
    /// The table's words can differ from the enum names: "PushEnemyChance" means enemyPush and
    /// "Radius" means attackRadius. A new buff word in the sheets needs an entry here before it can
    /// be translated.
    /// </summary>
    private static readonly Dictionary<string, BuffType> BuffWords = new()
    {
        ["None"] = BuffType.none,
        ["Damage"] = BuffType.damage,
        ["AttackCooldown"] = BuffType.attackCooldown,
        ["PushEnemyChance"] = BuffType.enemyPush,
        ["Radius"] = BuffType.attackRadius,
        ["AttackDuration"] = BuffType.attackDuration,
        ["BoomerangStunTime"] = BuffType.boomerangStun,
        ["ShockerStunTime"] = BuffType.shockerStun,
        ["CryoFlameSlowMultiplier"] = BuffType.cryoFlameSlow,
        ["SawStunTime"] = BuffType.SawStun,
        ["PlasmaGunStunTime"] = BuffType.PlasmaGunStun,
        ["PlasmaGunSlowMultiplier"] = BuffType.PlasmaGunSlow,
    };

    protected override async Task<WeaponGlobalLevelingConfig> Convert(int version)
    {
        var document = DocumentOf(version);
        // The sheets are awaited one after another, and an exception while reading one of them
        // means that no config is returned at all.
        return new WeaponGlobalLevelingConfig
        {
            Saw = await ReadLevels(document, "saw.csv", SAW_SHEET),
            Boomerang = await ReadLevels(document, "boomerang.csv", BOOMERANG_SHEET),
            Shocker = await ReadLevels(document, "shocker.csv", SHOCK_SHEET),
            FlameThrower = await ReadLevels(document, "flamethrower.csv", FLAME_SHEET),
            Laser = await ReadLevels(document, "laser.csv", LASER_SHEET),
            CryoFlame = await ReadLevels(document, "cryo-gun.csv", CRYO_SHEET),
            MachineGun = await ReadLevels(document, "machine-gun.csv", MACHINEGUN_SHEET),
            Rocket = await ReadLevels(document, "rocket.csv", ROCKET_SHEET),
            PlasmaGun = await ReadLevels(document, "plasma-gun.csv", PLASMAGUN_SHEET),
        };
    }

    private static string DocumentOf(int version) => version switch
    {
        1 => SheetConst.WEAPONS_GLOBAL_LEVELING_1_ID,
        2 => SheetConst.WEAPONS_GLOBAL_LEVELING_2_ID,
        3 => SheetConst.WEAPONS_GLOBAL_LEVELING_3_ID,
        4 => SheetConst.WEAPONS_GLOBAL_LEVELING_4_ID,
        _ => "",
    };

    /// <summary>The first row without a level ends the sheet.</summary>
    private async Task<WeaponLevelingData[]> ReadLevels(string document, string file, string sheetId)
    {
        var sheet = await Read(document, file, sheetId);
        // Rows below that one are dropped even if they have a level: with 1, 2, blank, 4 the array
        // gets two entries. It keeps the order of the sheet and does not compare the level numbers
        // with the positions.
        return [.. sheet.Rows.TakeWhile(row => row.Text("LEVEL") != "").Select(ReadLevel)];
    }

    /// <summary>
    /// The prices come out as three entries in a fixed order: gun details, gears, hard currency. A
    /// cost of 0 still gets its entry, so the list length does not tell which currencies are
    /// needed.
    /// </summary>
    private static WeaponLevelingData ReadLevel(SheetRow row) => new()
    {
        level = row.Int("LEVEL"),
        levelGainData = new LevelGainData
        {
            additionalDamageValue = row.Int("ADDITIONAL_DAMAGE_VALUE"),
            buffGainData = new BuffGainData
            {
                buffType = row.Word("BUFF_TYPE", BuffWords),
                additionalDamageValue = row.Float("ADDITIONAL_BUFF_VALUE"),
            },
            openedEvolution = row.Int("OPENED_EVOLUTION"),
        },
        prices =
        [
            new LevelingPriceData { currencyType = CurrencyType.GunDetails, price = row.Int("DETAILS_COST") },
            new LevelingPriceData { currencyType = CurrencyType.Gears, price = row.Int("GEAR_COST") },
            new LevelingPriceData { currencyType = CurrencyType.HardCurrency, price = row.Int("GEMS_COST") },
        ],
        description = row.Text("DESCRIPTION"),
        localization = row.Text("LOCALIZATION"),
    };
}
