using Zorvel.Balance;

namespace Zorvel.Content.Tests.Modes;

/// <summary>Garbage is what makes a battle stutter. How fast it runs is told by the benchmarks.</summary>
[Collection(nameof(Alone))]
public sealed class FullBattleTests
{
    private const int Enough = 2048;

    /// <summary>The first rounds fill the pools, and pay for code that is not yet compiled at its best.</summary>
    private const int WarmRounds = 4;

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void The_fullest_battle_leaves_little_garbage(int moreBullets) =>
        AssertLittle(FullBattle.Measure(WarmRounds + 3, moreBullets));

    /// <summary>Twelve rounds are a minute, in which every booster comes several times.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void So_do_six_different_weapons_with_all_their_buffs_and_boosters(int arsenal) =>
        AssertLittle(FullBattle.Measure(WarmRounds + 12, FullBattle.Arsenals[arsenal]));

    private static void AssertLittle(IEnumerable<FullBattle.Round> rounds) =>
        Assert.InRange(rounds.Skip(WarmRounds).Average(static round => round.Bytes), 0, Enough);
}
