using System.Diagnostics;
using Engine.Tests;
using Zorvel.Playtest.Monkeys;

namespace Zorvel.Content.Tests.Endurance;

/// <summary>Short runs; a long one is <c>./playtest --silent --level 12 --monkey 200000</c>.</summary>
public sealed class MonkeyTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    [InlineData(40)]
    public void A_monkey_breaks_nothing(int level)
    {
        var outcome = Monkey.Play(seed: 1, level, steps: 800);

        Assert.True(outcome.Faults.Count == 0, $"{outcome.Faults.FirstOrDefault()}");
    }

    [Fact]
    public void Its_script_plays_the_same_game_again()
    {
        var outcome = Monkey.Play(seed: 2, level: 12, steps: 400);
        var script = Path.GetTempFileName();
        File.WriteAllText(script, outcome.Script);

        var start = Companion.Of("dotnet", Path.Combine(AppContext.BaseDirectory, "Playtest.dll"), "--seed", "2", "--silent", script);
        start.RedirectStandardOutput = true;
        using var play = Process.Start(start)!;
        var printed = play.StandardOutput.ReadToEnd();
        File.Delete(script);

        Assert.Contains("\nkill\n", outcome.Script);
        Assert.Contains(string.Join('\n', outcome.LastLines.Where(static line => !line.StartsWith('>'))), printed);
    }
}
