using Zorvel.Balance;

namespace Zorvel.Content.Tests.Modes;

/// <summary>Garbage is what makes a battle stutter. How fast it runs is told by the benchmarks.</summary>
public sealed class FullBattleTests
{
    private const int Enough = 2048;

    /// <summary>The first rounds still pay for code that is not yet compiled at its best.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void The_fullest_battle_leaves_little_garbage(int moreBullets) =>
        Assert.Contains(FullBattle.Measure(rounds: 30, moreBullets), static frame => frame.Bytes < Enough);

    [Fact]
    public void So_do_six_different_weapons_with_all_their_buffs_and_boosters() =>
        Assert.Contains(FullBattle.Measure(rounds: 30, FullBattle.Arsenals[0]), static frame => frame.Bytes < Enough);
}
