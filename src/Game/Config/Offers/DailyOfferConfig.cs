/*
 * Loads the daily offer from a parameter sheet and a reward sheet. The parameters create the
 * config, and the reward rows then replace its empty Rewards list. Cells with arrays pass through
 * ReadArray and ReadRange, which report malformed content and return a harmless empty value.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>When the daily offer opens, when it starts over, and what its steps give.</summary>
public sealed class DailyOfferConfig : INeedsRows
{
    public int OfferAfterLevel;
    public int OfferRollbackAfter;
    public List<DailyOfferReward> Rewards = [];

    bool INeedsRows.HasRows => Rewards.Count > 0;
}

/// <summary>What one step of the daily offer gives.</summary>
public sealed class DailyOfferReward
{
    public int Level;
    public int Gears;
    public int ChipsCount;
    public List<int> Chips = [];
    public List<WeaponLevelingDetailsRewardRandom> RandomChips = [];
}

/// <summary>Reads when the daily offer opens and what its steps give.</summary>
public sealed class DailyOfferConfigConverter(ISheetSource sheets) : TableConverter<DailyOfferConfig>(sheets, "Daily offer config")
{
    private const string PARAMS_SHEET = "1226750817";
    private const string REWARDS_SHEET = "761205591";

    protected override async Task<DailyOfferConfig> Convert(int version)
    {
        var parameters = await Read(SheetConst.OFFERS_ID, "daily-offer.csv", PARAMS_SHEET);
        var config = parameters.Parameters(new DailyOfferConfig(), version);
        var rewards = await Read(SheetConst.OFFERS_ID, "daily-offer-rewards.csv", REWARDS_SHEET);
        // With CHIPS_ARRAY [4, 7] and CHIPS_RANDOM [[1, 3]], a step gets the chips 4 and 7 and one
        // random range from 1 to 3.
        config.Rewards = rewards.Read(row => new DailyOfferReward
        {
            Level = row.Int("INDEX"),
            Gears = row.Int("GEARS"),
            ChipsCount = row.Int("CHIPS_COUNT"),
            Chips = [.. ReadArray<int>(row, "CHIPS_ARRAY")],
            RandomChips = [.. ReadArray<int[]>(row, "CHIPS_RANDOM").Select(range => ReadRange(row, range))],
        });
        return config;
    }

    /// <summary>
    /// A null from Json is reported and replaced by an empty array, so the spreads and Select in
    /// Convert have something to walk over. A cell with [] passes without a report.
    /// </summary>
    private static T[] ReadArray<T>(SheetRow row, string column)
    {
        if (row.Json<T[]>(column) is { } array)
            return array;
        row.Fatal(column, "an array is needed, [] for none");
        return [];
    }

    private static WeaponLevelingDetailsRewardRandom ReadRange(SheetRow row, int[] range)
    {
        // The pattern fits arrays of exactly two numbers; [1], [1, 2, 3] and null all fall through
        // to the report.
        if (range is [var least, var most])
            return new WeaponLevelingDetailsRewardRandom { weaponLevelingDetailsRange = new Vector2Int(least, most) };
        row.Fatal("CHIPS_RANDOM", "a range is two numbers, such as [1, 3]");
        return new WeaponLevelingDetailsRewardRandom();
    }
}
