using Zorvel.Config;
using Zorvel.Meta.Checkpoint;

namespace Zorvel.Tests.Meta;

public sealed class CheckpointTermsTests
{
    private static readonly CheckpointConfig Config = new()
    {
        FuelForStage2 = 2, FuelForStage3 = 3, FuelForStage4 = 4, FuelForStage5 = 5, FuelForBossStage = 6, EnergyForStage = 10,
        GoldPerLevels = [new() { Golds = [0, 0, 12] }, new() { Golds = [0, 21, 22] }],
    };

    [Theory]
    [InlineData(1, 1, false, 2, "Energy 10")]
    [InlineData(1, 2, false, 3, "Coins 12, Energy 20")]
    [InlineData(500, 1, false, 2, "Coins 21, Energy 10")]
    [InlineData(2, 4, false, 5, "Coins 22, Energy 40")]
    [InlineData(2, 5, false, 1, "Coins 22, Energy 50")]
    [InlineData(2, 2, true, 6, "Coins 22, Energy 20")]
    public void Price_and_rewards_go_by_level_and_stage(int level, int stageIndex, bool isToBoss, int price, string rewards)
    {
        var terms = CheckpointTerms.For(Config, level, stageIndex, isToBoss);
        Assert.Equal((price, rewards), (terms.FuelPrice, string.Join(", ", terms.Rewards.Select(static reward => $"{reward.CurrencyType} {reward.Count}"))));
    }
}
