/*
 * Runs the table converters on sheets written as CSV text and checks the records they build or the
 * place at which they fail. A case supplies a function that takes an ISheetSource, which lets one
 * test method serve converters of different types. For good tables the sheets are held in memory
 * under their ids and the record is compared as JSON; for broken ones a single text answers every
 * read and the start of the error message is compared.
 */
using Newtonsoft.Json;
using Zorvel.Config;
using Zorvel.Config.Tables;

namespace Zorvel.Tests.Config.Tables;

public class ConverterTests
{
    /// <summary>
    /// Ends with a line break so that rows can be appended directly; used alone it is a leveling
    /// sheet without levels.
    /// </summary>
    private const string LevelingHeader =
        "LEVEL,ADDITIONAL_DAMAGE_VALUE,BUFF_TYPE,ADDITIONAL_BUFF_VALUE,OPENED_EVOLUTION,DETAILS_COST,GEAR_COST,GEMS_COST,DESCRIPTION,LOCALIZATION\n";

    /// <summary>
    /// Each entry holds a description, the conversion, the sheets by id and the expected JSON.
    /// Several contain rows that must have no effect: the 9 for LockTowerGoldProgressLevel stands
    /// below the nameless row and stays 0, the "x" cells below the last level would fail if they
    /// were parsed, and the row for boss 5 matches no boss. Fractions are cut where whole numbers
    /// are wanted, so stage 2.9 becomes 2 and 12,7 gold becomes 12. The leveling case lists eight
    /// more sheets with headers alone, because the converter reads one for each weapon.
    /// </summary>
    public static TheoryData<string, Func<ISheetSource, Task<object?>>, (string, string)[], string> Cases => new()
    {
        {
            "an empty cell is the first way to calculate",
            async sheets => (await Made<SoftCurrencyTowerConfig>(sheets)).TowerCalculationsType,
            [("147040154", "PARAM_NAME,PARAM_VALUE_1\nTowerCalculationsType,")],
            "0"
        },
        {
            "the version picks the columns",
            async sheets => await new PriceBlocksConverter(sheets).GetConfig(2),
            [("1375169526", "LEVEL,PRICE_1,PRICE_2,NOTES\n0,1,10,cheap\n1,2,1 500,")],
            """{"Data":[{"Level":0,"Price":10},{"Level":1,"Price":1500}]}"""
        },
        {
            "parameters end at the first row without a name",
            async sheets => await Made<SoftCurrencyTowerConfig>(sheets),
            [("147040154", "PARAM_NAME,PARAM_VALUE_1\nTowerCalculationsType,1\nA heading,\nUpCoefForRegularTower,\"1,5\"\nTowerHealthForCoins,\"[{\"\"StageIndex\"\":2,\"\"HealthPercent\"\":0.5}]\"\n,\nLockTowerGoldProgressLevel,9")],
            """{"TowerCalculationsType":1,"RequiredEnemyTowerDamageToSpawnCoin":0,"CoinsAmountForPassEnemyTowerDamage":0,"RewardForDestroyEnemyTower":0,"TowerHealthForCoins":[{"StageIndex":2,"HealthPercent":0.5,"CoinsCount":0}],"UpCoefForRegularTower":1.5,"LockTowerGoldProgressLevel":0}"""
        },
        {
            "pairs of stage and multiplier",
            async sheets => await new SoftCurrencyMultiplyConverter(sheets).GetConfig(1),
            [("1755534062", "PARAM_VALUE_1\n\"[0, 1]\"\n\"[2.9, 1.5, 7]\"")],
            """{"StageRewards":{"0":1.0,"2":1.5}}"""
        },
        {
            "the first level without a number is the last entry",
            async sheets => (await new CheckpointConfigConverter(sheets).GetConfig(1))!.GoldPerLevels,
            [("1217733513", "LVL,\"1,00\",\"2,00\",\"3,00\",\"4,00\",\"5,00\"\n1,9,\"12,7\",20,30,40\n,9,50,50,50,50\n3,1,1,1,1,1"), ("1927719412", "PARAM_NAME,PARAM_VALUE_1\n")],
            """[{"Golds":[0,12,20,30,40]},{"Golds":[0,50,50,50,50]}]"""
        },
        {
            "unknown words of quests count as none",
            async sheets => await new DailyQuestConfigConverter(sheets).GetConfig(7),
            [("1386448442", "DAY,GOAL_TYPE,GOAL_COUNT,REWARD_TYPE,REWARD_COUNT,LOCALIZATION\n1,SPAWN POINT,3,EXPERIENCE,20,key\n2,Gold,1,GEM,-,")],
            """{"Data":[{"DayNumber":1,"GoalCount":3,"RewardCount":20,"Localization":"key","CurrencyType":6,"DailyQuestGoalType":3},{"DayNumber":2,"GoalCount":1,"RewardCount":0,"Localization":"","CurrencyType":2,"DailyQuestGoalType":0}]}"""
        },
        {
            "bosses get the rewards of their own row only",
            async sheets => (await new BossRewardsConfigConverter(sheets).GetConfig(1))!.CoreConfig,
            [
                ("1274606728", "BOSS_INDEX,IS_CYCLE\n1,false\n2,TRUE"),
                ("677561113", "BOSS_INDEX,TOP,WEAPON,BODY,BOOSTER,RANDOM\n1,\"[2,3]\",-,,-,\"[1,4,9]\"\n5,[1],-,-,-,-"),
                ("233748548", "BOSS_INDEX,EVO,KEY,DUST,COINS,GEARS,ENERGY,HARD_CURRENCY,PLAYER_STUFF,GUN_DETAILS,FUEL\n1,0,0,0,0,0,0,0,0,0,0\n2,0,2,5,0,0,0,0,0,0,0"),
                ("1461972453", "BOSS_INDEX,SAW,CRYO,LASER,FLAME,PLASMA,ROCKET,SHOCKER,BOOMERANG,MACHINE_GUN,RANDOM\n1,0,0,0,0,0,0,0,0,0,-\n2,0,7,0,0,0,0,0,0,0,-"),
            ],
            """[{"BossIndex":1,"IsCycle":false,"Reward":[{"StuffRewards":[{"stuffType":2,"rarityIndex":2},{"stuffType":2,"rarityIndex":3}]},{"ItemsRange":{"x":1,"y":4}}]},{"BossIndex":2,"IsCycle":true,"Reward":[{"CurrencyType":4,"Count":2},{"CurrencyType":6,"Count":5},{"weaponType":8,"count":7}]}]"""
        },
        {
            "cards belong to the tab and section above them",
            async sheets => await new ShopMetaConverter(sheets).GetConfig(3),
            [("845362322", "TAB_ID,SECTION_ID,LOCALIZATION_KEY,PRODUCT_ID,LAYOUT_TYPE,ICON_TYPE,TAG\nshop,,tab,,,,\n,gems,sec,,,,\n,,,a,GridLayout,GemsBag,X1.5\nempty,,e,,,,\n,,,b,x,,\n,,,,PortalLayout,,")],
            """{"Tabs":[{"Id":"shop","LocalizationKey":"tab","Sections":[{"Id":"gems","LocalizationKey":"sec","Data":[{"TabId":"shop","SectionId":"gems","ProductId":"a","LayoutType":3,"Tag":5,"IconType":5},{"TabId":"empty","SectionId":"gems","ProductId":"b","LayoutType":0,"Tag":0,"IconType":0}]}]}]}"""
        },
        {
            "ranges and amounts of the daily offer",
            async sheets => (await new DailyOfferConfigConverter(sheets).GetConfig(1))!.Rewards,
            [("1226750817", "PARAM_NAME,PARAM_VALUE_1\n"), ("761205591", "INDEX,GEARS,CHIPS_COUNT,CHIPS_ARRAY,CHIPS_RANDOM\n1,5,9,\"[4, 7]\",\"[[1, 3]]\"")],
            """[{"Level":1,"Gears":5,"ChipsCount":9,"Chips":[4,7],"RandomChips":[{"weaponLevelingDetailsRange":{"x":1,"y":3}}]}]"""
        },
        {
            "a row without a level ends a leveling sheet",
            async sheets => (await new WeaponGlobalLevelingConverter(sheets).GetConfig(1))!.Saw,
            [
                ("490098476", LevelingHeader + "1,5,SawStunTime,\"0,1\",3,,20,,d,l\n,x,x,x,x,x,x,x,x,x"),
                .. new[] { "573471217", "854066676", "674917706", "159584325", "1205274689", "713052150", "744817082", "1557847600" }
                    .Select(sheet => (sheet, LevelingHeader)),
            ],
            """[{"lvl":1,"lgd":{"adv":5,"bgd":{"buffType":"SawStun","adv":0.1},"oev":3},"prices":[{"currencyType":"GunDetails","price":0},{"currencyType":"Gears","price":20},{"currencyType":"HardCurrency","price":0}],"desc":"d","loc":"l"}]"""
        },
    };

    /// <summary>
    /// The cases contain delegates, which xUnit cannot serialize, so they are enumerated when the
    /// test runs and not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cases), DisableDiscoveryEnumeration = true)]
    public async Task Tables_become_records(
        string what, Func<ISheetSource, Task<object?>> convert, (string, string)[] sheets, string expected)
    {
        var record = await convert(new SheetsInMemory(sheets));

        // The description sits on both sides so that a failure shows which case it was.
        Assert.Equal((what, expected), (what, JsonConvert.SerializeObject(record)));
    }

    /// <summary>
    /// Places count from 1 and the header is row 1, so the "1.5" in the second line of prices is
    /// row 3, column 2. The row "0" lacks its price cell and is reported at column 1, since the
    /// fault lies in the row and not in one cell. A stage given twice is reported where it is
    /// repeated, and an empty text fails at the very first cell.
    /// </summary>
    public static TheoryData<Func<ISheetSource, Task<object?>>, string, string> Broken => new()
    {
        { async sheets => await new PriceBlocksConverter(sheets).GetConfig(1), "LEVEL,PRICE_1\n0,1\n1,1.5", "Row 3, column 2" },
        { async sheets => await new PriceBlocksConverter(sheets).GetConfig(1), "LEVEL,PRICE_1\n0", "Row 2, column 1" },
        { async sheets => await new WeaponParamConverter(sheets).GetConfig(1), "Weapon,Level\nMachineGun,1", "Row 2, column 1" },
        { async sheets => await new SoftCurrencyMultiplyConverter(sheets).GetConfig(1), "PARAM_VALUE_1\n\"[1, 2]\"\n\"[1, 3]\"", "Row 3, column 1" },
        { async sheets => await new ProfileConverter(sheets).GetConfig(1), "PARAM_NAME,PARAM_VALUE_1\nRewardsConfig,1", "Row 2, column 1" },
        { async sheets => await new SlotLevelLimitationConfigConverter(sheets).GetConfig(1), "SLOT_TYPE,LIMITATION\nRandom,5", "Row 2, column 1" },
        { async sheets => await Made<AppConfig>(sheets), "", "Row 1, column 1" },
    };

    [Theory]
    [MemberData(nameof(Broken), DisableDiscoveryEnumeration = true)]
    public async Task A_broken_table_fails_at_its_place(Func<ISheetSource, Task<object?>> convert, string csv, string place)
    {
        // The converter runs inside the lambda, so an error thrown while reading or while building
        // the record is caught either way. ThrowsAsync wants exactly FormatException; a derived
        // type would fail too.
        var error = await Assert.ThrowsAsync<FormatException>(() => convert(new SameSheet(csv)));

        Assert.StartsWith(place, error.Message);
    }

    /// <summary>
    /// Finds the table by its record type instead of naming a converter, which also tests the entry
    /// in ConfigTable.All. Single throws if no table or more than one makes that record. The
    /// version is fixed at 1, so the sheets must offer columns such as PARAM_VALUE_1.
    /// </summary>
    private static async Task<T> Made<T>(ISheetSource sheets) =>
        (T)(await ConfigTable.All.Single(table => table.Record == typeof(T)).Make(sheets, 1))!;

    private sealed class SameSheet(string csv) : ISheetSource
    {
        /// <summary>
        /// Ignores the address, so a converter that reads several sheets gets the same text for
        /// each, parsed anew every time. A text that Sheet itself rejects throws here, before any
        /// task exists.
        /// </summary>
        public Task<Sheet> Read(ImportGoogleTableData address) => Task.FromResult(new Sheet(csv));
    }
}
