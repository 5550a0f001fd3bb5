using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Tests.Gameplay;

public sealed class GameplayToolsTests
{
    [Theory]
    [InlineData(3, 5, 4)]
    [InlineData(5, 5, 8)]
    [InlineData(10, 0, 10)]
    public void Rewards_grow_by_a_tenth_a_level_and_round_to_even(int count, int level, int grown) =>
        Assert.Equal(grown, GameplayTools.CalculateCountBybBalance(count, level));

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.8f, 20)]
    [InlineData(1.25f, 25)]
    [InlineData(0.75f, 25)]
    public void Multipliers_read_as_whole_percents(float multiplier, double percents) =>
        Assert.Equal(percents, BuffData.ConvertToPercents(multiplier));

    [Fact]
    public void Strengths_and_prices_follow_their_formulas()
    {
        Assert.Equal(22.5f, GameplayTools.CalculateWeaponAttack(10, 1.5f, 2));
        Assert.Equal(152, GameplayTools.SoftPriceForOpenNextLevel(100, 1.15f, 3));
        Assert.Equal("City 3.3", GameplayTools.CalculateDifficultView(23, "City"));
    }

    [Fact]
    public void Scaled_rewards_leave_the_configured_ones_alone()
    {
        var dust = new CurrencyReward { CurrencyType = CurrencyType.Dust, Count = 10 };
        var coins = new CurrencyReward { CurrencyType = CurrencyType.Coins, Count = 10 };
        var rewards = new RewardData { CurrencyRewards = [dust, coins] };
        GameplayTools.UpdateBalance(rewards, 5);
        Assert.Equal([15, 10], rewards.CurrencyRewards.Select(reward => reward.Count));
        Assert.Equal(10, dust.Count);
    }

    [Fact]
    public void A_weighted_choice_keeps_to_its_weights()
    {
        using var world = new World();
        Assert.Equal(0, GameplayTools.GetRandomWeightedIndex([]));
        var chosen = new int[4];
        for (var i = 0; i < 4000; i++)
            chosen[GameplayTools.GetRandomWeightedIndex([1, 0, 2, 1])]++;
        Assert.InRange(chosen[0], 900, 1100);
        Assert.Equal(0, chosen[1]);
        Assert.InRange(chosen[2], 1850, 2150);
    }

    [Fact]
    public void Aiming_keeps_to_its_bounds_and_its_speed()
    {
        var gun = new Node();
        GameplayTools.RotateTowards(gun, new Vector2(0, 5), 0, -30, 30);
        Assert.Equal(30, gun.Rotation, 3);
        GameplayTools.RotateTowardsNoLerp(gun, new Vector2(0, 5), 10);
        Assert.Equal(40, gun.Rotation, 3);
        Assert.Equal(50, GameplayTools.CalculateAngleBetweenWeaponAndTarget(new Node().At(0, 5), gun), 2);
    }
}
