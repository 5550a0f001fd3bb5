using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Rewards;
using Zorvel.Modes.Boss;

namespace Zorvel.Tests.Services;

public sealed class BossRewardsTests
{
    [Theory]
    [InlineData(0, 0, true, 1)]
    [InlineData(1, 1, true, 100)]
    [InlineData(2, 2, true, 10)]
    [InlineData(0, 3, true, 211)]
    [InlineData(0, 3, false, 11)]
    [InlineData(1, 1, false, null)]
    [InlineData(2, 1, true, null)]
    public void Each_boss_gives_his_own_reward_or_else_the_repeating_one(int first, int last, bool repeats, int? gears)
    {
        using var bench = new ServiceBench();
        bench.Config.BossRewardsConfig.CoreConfig = [Entry(9, 100, repeats), Entry(1, 1), Entry(3, 10), Entry(3, 1000)];
        var rewards = new ZorvelBossRewardsService(new BossConfigService(bench.Config), bench.Get<RewardsCreator>());

        Assert.Equal(gears, rewards.GetBossReward(first, last)?.CurrencyRewards.Sum(static reward => reward.Count));
    }

    private static BossRewardEntry Entry(int number, int gears, bool isCycle = false) =>
        new() { BossIndex = number, IsCycle = isCycle, Reward = [new CurrencyReward { CurrencyType = CurrencyType.Gears, Count = gears }] };
}
