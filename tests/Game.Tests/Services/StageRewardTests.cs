/*
 * Pins what StageRewardsService pays for completed stages, across attempts, with level-specific
 * rewards and with dust that grows by level. The constructor fills the reward table first, then
 * initializes the service and starts observing; only after that do the stages completed through
 * the bench count. Stage n pays n + 1 coins, and the configured 5 of hard currency closes each
 * payment.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Rewards;

namespace Zorvel.Tests.Services;

public sealed class StageRewardTests : IDisposable
{
    private readonly ServiceBench _bench = new();
    private readonly StageRewardsService _rewards;

    public StageRewardTests()
    {
        _bench.StageRewards.StageRewards = [new() { LevelNumber = 1, Data = [.. Enumerable.Range(0, 4).Select(stage => new RewardStageData { Stage = stage, Rewards = [Coins(stage + 1)] })] }];
        _bench.Config.RewardLevelConfig.HardCurrencyCount = 5;
        _rewards = _bench.Get<StageRewardsService>();
        _rewards.Initialize();
        _rewards.StartObserve();
    }

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void Each_stage_is_paid_once_in_whatever_attempt_it_was_completed()
    {
        _bench.Complete(0);
        _bench.Complete(1);
        // Collecting also marks the stages as paid, so a second call gives null, not the 5 on its
        // own.
        Assert.Equal([1, 2, 5], Counts(_rewards.GetProcessRewards(1)));
        Assert.Null(_rewards.GetProcessRewards(1));
        Assert.Equal((false, true), (_rewards.ContainsReward(1), _rewards.ContainsReward(2)));

        // The game was closed and opened again.
        _rewards.Initialize();
        // Stage 1 was paid before the restart and gives nothing again, which leaves 3 and 4 for
        // the new stages.
        _bench.Complete(1);
        _bench.Complete(2);
        _bench.Complete(3);
        Assert.Equal([3, 4, 5], Counts(_rewards.GetTotalRewards(1)));
    }

    /// <summary>
    /// Custom replaces only the stages it names: 20 takes the place of 2, while stage 0 keeps its
    /// 1. Default adds to the usual rewards, including the 30 named for stage 3, which was not
    /// completed here.
    /// </summary>
    [Theory]
    [InlineData(RewardType.Custom, new[] { 1, 20, 5 })]
    [InlineData(RewardType.Default, new[] { 1, 2, 20, 30, 5 })]
    public void A_level_replaces_the_usual_rewards_or_adds_to_them(RewardType type, int[] counts)
    {
        _bench.StageRewards.CustomRewards =
            [new() { LevelNumber = 1, RewardType = type, Data = [new() { Stage = 1, Rewards = [Coins(20)] }, new() { Stage = 3, Rewards = [Coins(30)] }] }];
        _bench.Complete(0);
        _bench.Complete(1);

        Assert.Equal(counts, Counts(_rewards.GetTotalRewards(1)));
    }

    /// <summary>By a tenth a level, and to the even side of a half.</summary>
    [Fact]
    public void Dust_grows_with_the_levels_but_not_in_the_table()
    {
        // ToList keeps one set of records, shared with the table, so the last assertion would
        // notice a change to them. A lazy query would build new ones on each reading.
        var dust = new[] { 3, 5, 10 }.Select(static count => new CurrencyReward { CurrencyType = CurrencyType.Dust, Count = count }).ToList();
        _bench.StageRewards.StageRewards[0].Data[0].Rewards = [.. dust, Coins(10)];
        _bench.Complete(0);

        // Level 6 is five steps above the first, a factor of 1.5: 3 gives 4.5 and rounds to 4, 5
        // gives 7.5 and rounds to 8, 10 gives 15. Coins are not scaled.
        Assert.Equal([4, 8, 15, 10, 5], Counts(_rewards.GetTotalRewards(6)));
        Assert.Equal([3, 5, 10], dust.Select(static reward => reward.Count));
    }

    private static CurrencyReward Coins(int count) => new() { CurrencyType = CurrencyType.Coins, Count = count };

    /// <summary>
    /// A null reward throws here and fails the test, so tests that expect null must not pass
    /// through this helper.
    /// </summary>
    private static IEnumerable<int> Counts(RewardData? reward) => reward!.CurrencyRewards.Select(currency => currency.Count);
}
