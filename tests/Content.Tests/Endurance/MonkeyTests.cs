/*
 * Lets a seeded monkey play the game and expects no faults. A second test writes the monkey's
 * script to a file and replays it in a separate Playtest process, whose output must match the
 * first run.
 */
using System.Diagnostics;
using Engine.Tests;
using Zorvel.Playtest.Monkeys;

namespace Zorvel.Content.Tests.Endurance;

/// <summary>Short runs; a long one is <c>./playtest --silent --level 12 --monkey 200000</c>.</summary>
public sealed class MonkeyTests
{
    [Theory]
    [InlineData(1, 1)]
    [InlineData(12, 2)]
    [InlineData(40, 3)]
    public void A_monkey_breaks_nothing(int level, int seed)
    {
        var outcome = Monkey.Play(seed, level, steps: 800);

        Assert.True(outcome.Faults.Count == 0, string.Join("\n", outcome.Faults));
    }

    [Fact]
    public void Its_script_plays_the_same_game_again()
    {
        var outcome = Monkey.Play(seed: 4, level: 12, steps: 600);
        var script = Path.GetTempFileName();
        File.WriteAllText(script, outcome.Script);

        // Drops the first two words and the last of the script's first line: "a b c d e" would
        // give "c d".
        var options = outcome.Script.Split('\n')[0].Split(' ')[2..^1];
        var start = Companion.Of("dotnet", [Path.Combine(AppContext.BaseDirectory, "Playtest.dll"), .. options, script]);
        start.RedirectStandardOutput = true;
        using var play = Process.Start(start)!;
        // Returns when the process closes its output, so the script is deleted only after it was
        // read.
        var printed = play.StandardOutput.ReadToEnd();
        File.Delete(script);

        Assert.Contains(string.Join('\n', outcome.LastLines.Where(static line => !line.StartsWith('>'))), printed);
    }
}
