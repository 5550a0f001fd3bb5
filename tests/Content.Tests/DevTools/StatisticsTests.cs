/*
 * Checks the figures of the debug displays: sizes in bytes, frames per second and the profiler's
 * CPU time. The first two are fed with fixed numbers, while the last runs a game and slows it
 * down.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Zorvel.DevTools;

namespace Zorvel.Content.Tests.DevTools;

public sealed class StatisticsTests
{
    /// <summary>
    /// The unit changes at 1000, though each unit holds 1024 of the one below: 500 stays in bytes,
    /// while 1000 / 1024 = 0.977 is shown as 0.98 KB.
    /// </summary>
    [Theory]
    [InlineData(0, 1, "0.0 KB")]
    [InlineData(10, -1, "0.0 KB")]
    [InlineData(500, 1, "500.00 bytes")]
    [InlineData(1000, 1, "0.98 KB")]
    [InlineData(1023, 1, "1.00 KB")]
    [InlineData(1536, 1, "1.50 KB")]
    [InlineData(1048576, 1, "1.00 MB")]
    [InlineData(long.MaxValue, 1, "8.00 EB")]
    public void Sizes_take_the_unit_that_keeps_them_below_a_thousand(long bytes, int places, string text) =>
        Assert.Equal(text, SizeUtilities.SizeSuffix(bytes, places));

    [Fact]
    public void Pictures_a_second_are_cut_off_not_rounded()
    {
        var counter = new FpsStats();

        // Twelve frames make about 0.21 seconds, and 1 / 0.0174 is 57.47, shown as 57.
        for (var i = 0; i < 12; i++)
            counter.Count(0.0174f);

        Assert.Equal("FPS: 57", counter.Text);
    }

    [Fact]
    public void The_profilers_time_follows_the_load()
    {
        using var tester = new Tester();
        tester.Work(DebugPageType.Build, "Profiler", "Switch");
        // Sleeping 40 ms in each frame gives the CPU time a known lower bound; the upper limit is
        // wide because a busy machine may take much longer.
        tester.World.Waits.EachFrame(static () => Thread.Sleep(40), CancellationToken.None);

        tester.Game.Play(0.5f);

        var report = tester.World.Scenes.Find<ProfilerStats>()!.Node.GetInChildren<Label>()!.PlainText;
        Assert.InRange(float.Parse(Regex.Match(report, @"CPU: ([\d.]+) ms").Groups[1].Value, CultureInfo.InvariantCulture), 39, 4000);
        Assert.DoesNotContain("DRAW CALLS", report);
    }
}
