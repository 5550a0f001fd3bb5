using System.Globalization;
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

namespace Zorvel.Tests.Gameplay;

public sealed class GameplayToolsTests
{
    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.8f, 20)]
    [InlineData(1.25f, 25)]
    [InlineData(0.75f, 25)]
    public void Multipliers_read_as_whole_percents(float multiplier, double percents) =>
        Assert.Equal(percents, BuffData.ConvertToPercents(multiplier));

    [Fact]
    public void A_card_shows_no_crumbs_of_a_sum()
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Assert.Equal("2% for 0.9 s", new StunBuffData(0.02f, 1, 0.8f).WithBonus(0.1f).Format("{0}% for {1} s", formatValue: false));
        Assert.Equal("x1.2", new SingleValueBuffData(1.2f).Format("x{0}", formatValue: true));
    }

    [Fact]
    public void A_weighted_choice_keeps_to_its_weights()
    {
        using var world = new World();
        Assert.Equal(0, LevelTimelineSpawnTimeCalculator.GetRandomWeightedIndex([]));
        var chosen = new int[4];
        for (var i = 0; i < 4000; i++)
            chosen[LevelTimelineSpawnTimeCalculator.GetRandomWeightedIndex([1, 0, 2, 1])]++;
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
