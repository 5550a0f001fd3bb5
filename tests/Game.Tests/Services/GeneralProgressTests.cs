/*
 * Pins how player progress and the sound settings turn a written value into what they report,
 * announce and store. Each test builds its own ServiceBench or World, so nothing carries over
 * between them, and a listener is attached before the write whose event it should catch.
 */
using Zorvel.Config;
using Zorvel.Services;

namespace Zorvel.Tests.Services;

public class GeneralProgressTests
{
    [Fact]
    public void The_level_starts_over_past_the_end_of_the_sequence()
    {
        using var bench = new ServiceBench();
        bench.Get<LevelSequenceList>().Data[0] = new(0, new()
        {
            Name = "Main", BaseLevel = new Template("Level", () => new Node()),
            LevelContainer = [.. Enumerable.Repeat(new LevelContainer(LevelType.Default, new() { Name = "", LevelView = null! }), 40)],
        });
        var progress = bench.Get<GeneralProgressService>();
        var heard = new List<int>();
        progress.OnLevelUpdate += heard.Add;

        // With 40 levels, 85 wraps to 85 - 2 * 40 = 5, while the global index and the event keep
        // 85. A negative index counts as 0.
        progress.LevelIndex = 85;
        Assert.Equal((5, 85), (progress.LevelIndex, progress.LevelGlobalIndex));
        progress.LevelIndex = -3;
        Assert.Equal([85, 0], heard);
    }

    [Fact]
    public void The_furthest_stage_counts_over_all_levels()
    {
        using var bench = new ServiceBench();
        var progress = bench.Get<GeneralProgressService>();
        progress.UpdatePassedStages(12);
        progress.MaxReachedLogicalStage = 14;

        // The 12 passed stages are the base: 12 + 2 = 14 leaves the record alone, 12 + 3 = 15
        // raises it.
        progress.UpdateMaxReachedLogicalStage(2);
        Assert.Equal(14, progress.MaxReachedLogicalStage);
        progress.UpdateMaxReachedLogicalStage(3);
        Assert.Equal(15, progress.MaxReachedLogicalStage);
    }

    [Fact]
    public void Sound_and_music_are_on_until_the_player_switches_them_off()
    {
        using var world = new World();
        var settings = new GeneralSettingsService(world);
        var heard = new List<bool>();
        settings.OnMusicStateChanged += heard.Add;

        Assert.True(settings.IsMusicOn);
        settings.IsMusicOn = false;

        Assert.Equal([false], heard);
        // Reading with a default of 1 would reveal a key that was never written, so the 0 proves
        // the switch was stored.
        Assert.Equal((false, true, 0), (settings.IsMusicOn, settings.IsSoundOn, world.Storage.GetInt("Music", 1)));
    }
}
