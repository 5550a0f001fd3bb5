using System.Diagnostics;
using Engine.Tests;
using Zorvel.Balance;

namespace Zorvel.Content.Tests.Modes;

/// <summary>Garbage is what makes a battle stutter. How fast it runs is told by the benchmarks.</summary>
public sealed class FullBattleTests
{
    private const int Enough = 2048;

    [Theory]
    [InlineData("bullets 0")]
    [InlineData("bullets 2")]
    public void The_fullest_battle_leaves_little_garbage(string battle) => AssertLittle(battle);

    [Theory]
    [InlineData("arsenal 0")]
    [InlineData("arsenal 1")]
    public void So_do_six_different_weapons_with_all_their_buffs_and_boosters(string battle) => AssertLittle(battle);

    /// <summary>In a process of its own and compiled at its best from the start: code that still waits for that, as it does beside other tests, leaves more.</summary>
    private static void AssertLittle(string battle)
    {
        var start = Companion.Of("dotnet", [typeof(FullBattle).Assembly.Location, "garbage", .. battle.Split(' ')]);
        start.Environment["DOTNET_TieredCompilation"] = "0";
        start.RedirectStandardOutput = true;
        using var play = Process.Start(start)!;
        var bytes = play.StandardOutput.ReadToEnd();
        play.WaitForExit();
        Assert.InRange(long.Parse(bytes), 1, Enough);
    }
}
