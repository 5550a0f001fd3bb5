/*
 * Checks that a recorder samples a named figure once per frame and that an unknown name gives an
 * invalid recorder instead of an exception.
 */
namespace Engine.Tests.Platform;

public class CounterTests
{
    [Fact]
    public void A_recorder_keeps_the_last_frames_and_a_missing_figure_is_not_valid()
    {
        using var world = new World();
        world.Counters.Define("Render", "Pictures", () => world.Clock.FrameCount);
        var recorder = world.Counters.Record("Render", "Pictures", 3);
        var missing = world.Counters.Record("Render", "Dreams");
        for (var i = 0; i < 5; i++)
            world.Frame();
        recorder.Dispose();
        world.Frame();

        // Five frames fill three places, and the sixth comes after Dispose.
        Assert.Equal([3, 4, 5], recorder.Samples);
        Assert.Equal(5, recorder.LastValue);
        Assert.False(missing.IsValid);
        Assert.True(world.Counters.Record("Internal", "Main Thread").IsValid);
    }
}
