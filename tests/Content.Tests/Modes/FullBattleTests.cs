using Zorvel.Balance;

namespace Zorvel.Content.Tests.Modes;

/// <summary>Garbage is what makes a battle stutter. How fast it runs is told by the benchmarks.</summary>
public sealed class FullBattleTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void The_fullest_battle_leaves_little_garbage(int moreBullets) =>
        Assert.InRange(FullBattle.Measure(rounds: 4, moreBullets).Min(static frame => frame.Bytes), 0, 2048);
}
