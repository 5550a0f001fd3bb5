/*
 * Checks the config tables for the backpack, daily quests, the profile and bubble boosters. Check
 * reads the typed configs, tests the backpack and booster data itself and hands quests and profile
 * to two helpers. Nothing is returned: findings go to the Complaints object, many through the
 * extension methods in Sequences, with a row index where a single row is to blame.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

internal static class MetaRules
{
    private const int QuestsPerDay = 5;
    private const string Backpack = "meta/backpack.csv";
    private const string Quests = "meta/daily-quests.csv";
    private const string Thresholds = "meta/profile-levels.csv";
    private const string Packs = "meta/profile-reward-packs.csv";

    public static void Check(Configs configs, Complaints complaints)
    {
        var backpack = configs.Get<BackpackConfig>().Data;
        complaints.CountUp(Backpack, "LEVEL", backpack.Select(row => row.Level), 1);
        complaints.NeverFall(Backpack, "CAPACITY_1", backpack.Select(row => (float)row.Capacity));

        CheckQuests(configs.Get<DailyQuestsConfig>().Data, complaints);
        CheckProfile(configs.Get<ProfileConfig>(), complaints);

        // StageCount is the tower count of the longest level, so with 3 stages and entries for 0
        // and 2, Except leaves 1 and the table is refused.
        var groups = configs.Get<BubbleBoosterConfig>().BoosterBomb_EnemiesRequired.ConvertAll(group => group.StageIndex);
        if (Enumerable.Range(0, configs.StageCount()).Except(groups).Any())
            complaints.Parameter(
                "meta/bubble-boosters.csv",
                nameof(BubbleBoosterConfig.BoosterBomb_EnemiesRequired),
                $"each stage from 0 to {configs.StageCount() - 1} needs an entry");
    }

    private static void CheckQuests(List<DailyQuestData> quests, Complaints complaints)
    {
        var days = quests.ToLookup(quest => quest.DayNumber);
        // A lookup gives an empty group for a missing key, so gaps show up: with days 1, 2 and 4
        // the range is 1 to 3, and day 3 is reported with 0 quests. Math.Max makes an empty table
        // fail on day 1.
        foreach (var day in Enumerable.Range(1, Math.Max(days.Count, 1)).Where(day => days[day].Count() != QuestsPerDay))
            complaints.Table(Quests, $"day {day} has {days[day].Count()} quests, not {QuestsPerDay}");
        foreach (var (index, quest) in quests.Index())
        {
            (string Column, bool IsMissing)[] needs =
            [
                ("GOAL_TYPE", quest.DailyQuestGoalType == DailyQuestGoalType.None),
                ("GOAL_COUNT", quest.GoalCount <= 0),
                ("REWARD_TYPE", quest.CurrencyType == CurrencyType.None),
                ("REWARD_COUNT", quest.RewardCount <= 0),
            ];
            foreach (var need in needs.Where(need => need.IsMissing))
                complaints.Cell(Quests, index, need.Column, "a quest needs a goal and a reward");
        }
    }

    private static void CheckProfile(ProfileConfig profile, Complaints complaints)
    {
        // The wanted places lie strictly between None and StarterPack in enum order, so a member
        // added between them needs a row here at once.
        complaints.OneEach(
            "meta/profile-experience.csv",
            "PLACE",
            profile.LevelExpConfig.Data.Select(row => row.PlaceType),
            Enum.GetValues<PlaceType>().Where(place => place is > PlaceType.None and < PlaceType.StarterPack));
        complaints.OneEach(
            "meta/profile-rewards.csv",
            "REWARD",
            profile.RewardsConfig.Data.Select(row => row.CurrencyType),
            [CurrencyType.Dust, CurrencyType.GunDetails, CurrencyType.BossKey, CurrencyType.HardCurrency]);

        foreach (var (index, row) in profile.LevelUpCoefConfig.Data.Index())
        {
            if (row.RoundCoef < 1)
                complaints.Cell(Thresholds, index, "RoundCoef", "RoundCoef must be at least 1");
            // A BaseValue equal to RoundCoef passes; 40 with a RoundCoef of 50 does not.
            if (row.BaseValue < row.RoundCoef)
                complaints.Cell(Thresholds, index, "BaseValue", "rounded to RoundCoef, the level would take no experience");
            // One complaint covers both steps and is placed under Q_Step, whichever of them is too
            // low.
            if (row.Q_Step <= 0 || row.T_Step <= 0)
                complaints.Cell(Thresholds, index, "Q_Step", "both steps must be above 0");
        }

        complaints.CountUp(Packs, "PACK", profile.RewardsCycleConfig.Data.Select(row => row.PackNumber), 1);
        foreach (var (index, pack) in profile.RewardsCycleConfig.Data.Index())
        {
            if (pack is { ContainsDust: false, ContainsDraft: false, ContainsKeys: false, ContainsGems: false })
                complaints.Cell(Packs, index, "PACK", "the pack is empty");
        }
    }
}
