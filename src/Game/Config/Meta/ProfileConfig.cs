/*
 * Builds the profile settings out of five sheets. ProfileConverter first fills a ProfileConfig
 * from the parameter sheet, then runs four smaller converters through Part and stores each result
 * in its own field. Those four share the sheet source and the version of the outer converter, and
 * each turns rows into a list of plain data objects. INeedsRows.HasRows then tells whether all
 * four lists hold something.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Profile experience, levels and their rewards.</summary>
public sealed class ProfileConfig : INeedsRows
{
    /// <summary>
    /// Belongs to the parameter sheet, unlike the four configs below, which come from sheets of
    /// their own.
    /// </summary>
    public int HardCurrencyCount;
    /// <summary>
    /// The four parts start as empty objects rather than null, so HasRows can be asked of a fresh
    /// ProfileConfig and gives false.
    /// </summary>
    public ProfileLevelExpConfig LevelExpConfig = new();
    public ProfileLevelUpCoefConfig LevelUpCoefConfig = new();
    public ProfileRewardsConfig RewardsConfig = new();
    public ProfileRewardsCycleConfig RewardsCycleConfig = new();

    /// <summary>
    /// One empty list is enough to make this false. HardCurrencyCount is not looked at, so a zero
    /// there does not count as missing rows. Being an explicit implementation, it can be reached
    /// only through the INeedsRows interface.
    /// </summary>
    bool INeedsRows.HasRows =>
        LevelExpConfig.Data.Count > 0 && LevelUpCoefConfig.Data.Count > 0 && RewardsConfig.Data.Count > 0 && RewardsCycleConfig.Data.Count > 0;
}

/// <summary>The experience that each source gives.</summary>
public sealed class ProfileLevelExpConfig
{
    public List<ProfileLevelExpData> Data = [];
}

/// <summary>The experience that one source gives.</summary>
public sealed class ProfileLevelExpData
{
    public int ExpCount;
    public float BaseCoef;
    public PlaceType PlaceType;
}

/// <summary>The reward packs that profile levels give in turn.</summary>
public sealed class ProfileRewardsCycleConfig
{
    public List<ProfileRewardsCycleData> Data = [];
}

/// <summary>What one reward pack of the profile levels holds.</summary>
public sealed class ProfileRewardsCycleData
{
    /// <summary>
    /// Read from the PACK column as it stands; Convert does not compare it with the position in the
    /// list.
    /// </summary>
    public int PackNumber;
    public bool ContainsDust;
    public bool ContainsDraft;
    public bool ContainsKeys;
    public bool ContainsGems;
}

/// <summary>The experience that each profile level takes; row n holds level n.</summary>
public sealed class ProfileLevelUpCoefConfig
{
    /// <summary>
    /// Convert neither sorts the rows nor compares Level with their position, so the order has to
    /// come right from the sheet.
    /// </summary>
    public List<ProfileLevelUpCoefData> Data = [];
}

/// <summary>The numbers from which the experience for one profile level is worked out.</summary>
public sealed class ProfileLevelUpCoefData
{
    public int Level;
    public float Q_Step;
    public float T_Step;
    public int BaseValue;
    public int RoundCoef;
}

/// <summary>How large the rewards for profile levels are.</summary>
public sealed class ProfileRewardsConfig
{
    public List<ProfileRewardsData> Data = [];
}

/// <summary>How large the profile level's reward in one currency is.</summary>
public sealed class ProfileRewardsData
{
    public CurrencyType CurrencyType;
    public int BaseValue;
    public float Coef;
}

/// <summary>Reads profile experience, levels and their rewards.</summary>
public sealed class ProfileConverter(ISheetSource sheets) : TableConverter<ProfileConfig>(sheets)
{
    private const string PARAMS_SHEET = "661043887";

    /// <summary>
    /// Each await ends before the next read starts, and a read that throws ends the whole
    /// conversion, so no half-filled config is returned.
    /// </summary>
    protected override async Task<ProfileConfig> Convert(int version)
    {
        // This has to come first because it creates the object that the next four lines fill.
        var config = (await Read(SheetConst.FEATURES_ID, "profile.csv", PARAMS_SHEET)).Parameters(new ProfileConfig(), version);
        // The order of the four parts is free, since each sets a different field and none reads
        // another's result.
        config.LevelExpConfig = await Part(new ProfileLevelExpConverter(Sheets), version);
        config.RewardsCycleConfig = await Part(new ProfileRewardsCycleConverter(Sheets), version);
        config.LevelUpCoefConfig = await Part(new ProfileLevelUpConverter(Sheets), version);
        config.RewardsConfig = await Part(new ProfileRewardsConverter(Sheets), version);
        return config;
    }
}

/// <summary>Reads the profile experience that each source gives.</summary>
public sealed class ProfileLevelExpConverter(ISheetSource sheets)
    : SheetConverter<ProfileLevelExpConfig>(sheets, "Profile Level Exp config", SheetConst.FEATURES_ID, "profile-experience.csv", "630483403")
{
    /// <summary>
    /// Stages and migration entries are spelled with underscores, as in STAGE_1 or WEAPON_LEVEL; a
    /// new source needs its word here as well as a PlaceType value.
    /// </summary>
    private static readonly Dictionary<string, PlaceType> PlaceWords = new()
    {
        ["BOSS"] = PlaceType.Boss,
        ["OFFER"] = PlaceType.Offer,
        ["PACK"] = PlaceType.Pack,
        ["DAILY"] = PlaceType.Daily,
        ["LEVEL"] = PlaceType.Level,
        ["EVO"] = PlaceType.Evo,
        ["WEAPON_LEVEL"] = PlaceType.WeaponLevel,
        ["PORTAL"] = PlaceType.Portal,
        ["STAGE_1"] = PlaceType.Stage_1,
        ["STAGE_2"] = PlaceType.Stage_2,
        ["STAGE_3"] = PlaceType.Stage_3,
        ["STAGE_4"] = PlaceType.Stage_4,
        ["STAGE_5"] = PlaceType.Stage_5,
        ["MIGRATION_EXP"] = PlaceType.MigrationExp,
        ["MIGRATION_REWARD"] = PlaceType.MigrationReward,
    };

    /// <summary>
    /// A row with PLACE EVO, EXP 20 and COEF 1.5 becomes an entry for PlaceType.Evo with ExpCount
    /// 20 and BaseCoef 1.5. The two numbers are only stored here, not combined.
    /// </summary>
    protected override ProfileLevelExpConfig Convert(Sheet sheet, int version) => new()
    {
        Data = sheet.Read(row => new ProfileLevelExpData
        {
            ExpCount = row.Int("EXP"),
            BaseCoef = row.Float("COEF"),
            PlaceType = row.Word("PLACE", PlaceWords, PlaceType.Boss),
        }),
    };
}

/// <summary>Reads which rewards the profile levels give in turn.</summary>
public sealed class ProfileRewardsCycleConverter(ISheetSource sheets)
    : SheetConverter<ProfileRewardsCycleConfig>(sheets, "Profile Rewards Cycle config", SheetConst.FEATURES_ID, "profile-reward-packs.csv", "1694551563")
{
    /// <summary>
    /// A flag is true only when its cell reads as 1; 0 or 2 both give false. A row with PACK 2,
    /// DUST 1, KEYS 0, GEMS 1 and DRAFT 0 thus becomes pack 2 with dust and gems.
    /// </summary>
    protected override ProfileRewardsCycleConfig Convert(Sheet sheet, int version) => new()
    {
        Data = sheet.Read(row => new ProfileRewardsCycleData
        {
            PackNumber = row.Int("PACK"),
            ContainsDust = row.Int("DUST") == 1,
            ContainsKeys = row.Int("KEYS") == 1,
            ContainsGems = row.Int("GEMS") == 1,
            ContainsDraft = row.Int("DRAFT") == 1,
        }),
    };
}

/// <summary>Reads the experience that each profile level takes.</summary>
public sealed class ProfileLevelUpConverter(ISheetSource sheets)
    : SheetConverter<ProfileLevelUpCoefConfig>(sheets, "Profile Level Up Coef config", SheetConst.FEATURES_ID, "profile-levels.csv", "1396006954")
{
    protected override ProfileLevelUpCoefConfig Convert(Sheet sheet, int version)
    {
        // With no rows there is no cell to point at, so the flaw is reported at position 1, 1. The
        // other three part converters have no such check of their own.
        if (sheet.Rows.Count == 0)
            sheet.Flaws.Fatal(1, 1, "no level has a row");
        // Column names are plain strings and not tied to the field names: T_step fills T_Step.
        // Renaming a field therefore leaves the lookup unchanged, while a renamed column must be
        // changed here.
        return new ProfileLevelUpCoefConfig
        {
            Data = sheet.Read(row => new ProfileLevelUpCoefData
            {
                Level = row.Int("Level"),
                Q_Step = row.Float("Q_Step"),
                T_Step = row.Float("T_step"),
                BaseValue = row.Int("BaseValue"),
                RoundCoef = row.Int("RoundCoef"),
            }),
        };
    }
}

/// <summary>Reads how large the rewards for profile levels are.</summary>
public sealed class ProfileRewardsConverter(ISheetSource sheets)
    : SheetConverter<ProfileRewardsConfig>(sheets, "Profile Base Reward config", SheetConst.FEATURES_ID, "profile-rewards.csv", "1982863984")
{
    /// <summary>
    /// These words differ from those of the daily quests, where Dust is written EXPERIENCE. DRAFT
    /// stands for GunDetails and KEY for BossKey.
    /// </summary>
    private static readonly Dictionary<string, CurrencyType> RewardWords = new()
    {
        ["DUST"] = CurrencyType.Dust,
        ["DRAFT"] = CurrencyType.GunDetails,
        ["KEY"] = CurrencyType.BossKey,
        ["GEM"] = CurrencyType.HardCurrency,
    };

    /// <summary>
    /// BASE_VALUE is read as a whole number and COEF as a fraction. A row with REWARD KEY,
    /// BASE_VALUE 2 and COEF 0.5 gives BossKey with 2 and 0.5, left for the user of the config to
    /// combine.
    /// </summary>
    protected override ProfileRewardsConfig Convert(Sheet sheet, int version) => new()
    {
        Data = sheet.Read(row => new ProfileRewardsData
        {
            Coef = row.Float("COEF"),
            CurrencyType = row.Word("REWARD", RewardWords, CurrencyType.Dust),
            BaseValue = row.Int("BASE_VALUE"),
        }),
    };
}
