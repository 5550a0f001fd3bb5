/*
 * Checks that the levels count up and agree with their stages and rewards. Check first runs
 * CheckLevel on each level, then confirms that there is one reward entry for each level number,
 * and last runs CheckReward with the number of nests of the level at the same place.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

internal static class LevelRules
{
    private const string Levels = "levels/levels.csv";
    private const string Rewards = "levels/rewards.csv";

    public static void Check(Configs configs, Complaints complaints)
    {
        var assets = configs.Get<ConfigAssets>();
        complaints.CountUp(Levels, "LEVEL", complaints.Numbers(Levels, "LEVEL"), 1);
        foreach (var (index, container) in assets.Levels.Index())
            CheckLevel((ZorvelLevelConfig)container.LevelConfig, index, complaints);

        complaints.OneEach(
            Rewards,
            "LEVEL",
            assets.StageRewards.StageRewards.Select(reward => reward.LevelNumber),
            Enumerable.Range(1, assets.Levels.Count));
        // Rewards and levels are paired by place, not by LevelNumber, so their order matters. Take
        // keeps surplus rewards from reaching past the end of the levels.
        foreach (var (index, reward) in assets.StageRewards.StageRewards.Take(assets.Levels.Count).Index())
            CheckReward(reward, assets.Levels[index].LevelConfig.EnemyTowers.Count, complaints);
    }

    private static void CheckLevel(ZorvelLevelConfig level, int index, Complaints complaints)
    {
        var stages = level.LevelTimeline.StageDatas;
        // Each stage has one nest, so the two counts must match; a level without stages is
        // reported even when it has no nests either.
        if (stages.Count == 0 || stages.Count != level.EnemyTowers.Count)
            complaints.Cell(Levels, index, "NESTS", $"{level.EnemyTowers.Count} nests for {stages.Count} rows in stages.csv");
    }

    /// <summary>Without a reward for the last stage a won level has no chest to open.</summary>
    private static void CheckReward(RewardStage reward, int stages, Complaints complaints)
    {
        // Stages count from 0, so a level with 3 stages must have rewards at stage 2. An entry
        // with an empty list of rewards does not count.
        if (reward.Data.Find(data => data.Stage == stages - 1) is not { Rewards.Count: > 0 })
            complaints.Table(Rewards, $"level {reward.LevelNumber} has no reward for its last stage, {stages - 1}");
        if (reward.Data.Find(data => data.Stage >= stages) is { } late)
            complaints.Table(Rewards, $"level {reward.LevelNumber} has no stage {late.Stage}");
        // A level with a single stage has no stage before its last, so it is excused.
        if (stages > 1 && !reward.Data.Exists(data => data.Stage < stages - 1))
            complaints.Table(Rewards, $"level {reward.LevelNumber} has no chest midway");
        if (reward.Data.SelectMany(data => data.Rewards).OfType<CurrencyReward>().Any(currency => currency.Count < 0))
            complaints.Table(Rewards, $"level {reward.LevelNumber} takes instead of giving");
    }
}
