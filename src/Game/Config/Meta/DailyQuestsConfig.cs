/*
 * Turns the daily quest sheet into a list of quests, building one DailyQuestData from each row
 * that sheet.Read hands over. Goal and reward words become enum values through two fixed tables;
 * the other cells are taken as numbers or text.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The daily quests of every day.</summary>
public sealed class DailyQuestsConfig
{
    public List<DailyQuestData> Data = [];
}

/// <summary>Reads the daily quests of every day.</summary>
public sealed class DailyQuestConfigConverter(ISheetSource sheets)
    : SheetConverter<DailyQuestsConfig>(sheets, "Daily quests config", SheetConst.FEATURES_ID, "daily-quests.csv", "1386448442")
{
    /// <summary>
    /// The keys are the exact words looked up for GOAL_TYPE, so a new kind of goal needs an entry
    /// here besides its enum value.
    /// </summary>
    private static readonly Dictionary<string, DailyQuestGoalType> GoalWords = new()
    {
        ["ADS REWARD"] = DailyQuestGoalType.AdsReward,
        ["ENEMY"] = DailyQuestGoalType.Enemy,
        ["SPAWN POINT"] = DailyQuestGoalType.SpawnPoint,
        ["GOLD"] = DailyQuestGoalType.Gold,
        ["LEVEL"] = DailyQuestGoalType.Level,
        ["ENERGY"] = DailyQuestGoalType.Energy,
        ["GRENADE"] = DailyQuestGoalType.Grenade,
        ["CLOSEBOOSTER"] = DailyQuestGoalType.CloseWeaponBooster,
        ["MEDIUMBOOSTER"] = DailyQuestGoalType.MediumWeaponBooster,
        ["FARBOOSTER"] = DailyQuestGoalType.FarWeaponBooster,
    };

    /// <summary>
    /// The reward word EXPERIENCE stands for Dust, not for a currency of its own.
    /// </summary>
    private static readonly Dictionary<string, CurrencyType> RewardWords = new()
    {
        ["EXPERIENCE"] = CurrencyType.Dust,
        ["GEM"] = CurrencyType.HardCurrency,
    };

    /// <summary>
    /// No column name contains the version, so it has no influence on which cells are read.
    /// </summary>
    protected override DailyQuestsConfig Convert(Sheet sheet, int version) => new()
    {
        Data = sheet.Read(row => new DailyQuestData
        {
            DayNumber = row.Int("DAY"),
            DailyQuestGoalType = row.Word("GOAL_TYPE", GoalWords, DailyQuestGoalType.None),
            GoalCount = row.Int("GOAL_COUNT"),
            CurrencyType = row.Word("REWARD_TYPE", RewardWords, CurrencyType.None),
            RewardCount = row.Int("REWARD_COUNT"),
            Localization = row.Text("LOCALIZATION"),
        }),
    };
}
