using System.Diagnostics;

namespace Engine;

/// <summary>Runs a game for a player: sixty frames a second, several before one picture when drawing is late.</summary>
public sealed class GameLoop(World world, Window window, EndSignals signals)
{
    private const int MostFramesAtOnce = 5;

    /// <summary>Milliseconds; shorter than any click.</summary>
    private const int LongestNap = 4;

    // A screen that shows nearly sixty pictures a second gets one frame for each of them.
    private const double Tolerance = 0.0005;

    private readonly Stopwatch _watch = Stopwatch.StartNew();
    private double _debt = Clock.FrameLength;
    private double _lastTime;
    private double _lastPicture;

    /// <summary>Until the window is closed, or the system or the game asks to end.</summary>
    public void Run()
    {
        while (!window.ShouldClose && !signals.AskToEnd && !world.IsOver)
            Turn();
        world.Quit();
    }

    private void Turn()
    {
        var frames = FramesDue();
        if (frames == 0)
        {
            Wait(Clock.FrameLength - _debt);
            return;
        }
        for (var i = 1; i <= frames; i++)
        {
            window.Poll();
            // Either the last frame has ended the game, or the player's session ended just now.
            if (world.IsOver)
                return;
            world.Frame(draw: i == frames && !window.IsMinimised);
        }
        if (!window.IsMinimised)
        {
            // The window may have got another size while the picture was drawn.
            window.Poll();
            window.Swap();
        }

        var now = _watch.Elapsed.TotalSeconds;
        world.Clock.MeasuredFrame = (float)(now - _lastPicture);
        _lastPicture = now;
    }

    private int FramesDue()
    {
        var now = _watch.Elapsed.TotalSeconds;
        var passed = now - _lastTime;
        _lastTime = now;
        _debt += Math.Abs(passed - Clock.FrameLength) < Tolerance ? Clock.FrameLength : passed;

        var frames = (int)((_debt + 1e-6) / Clock.FrameLength);
        _debt = frames > MostFramesAtOnce ? 0 : Math.Max(0, _debt - frames * Clock.FrameLength);
        return Math.Min(frames, MostFramesAtOnce);
    }

    /// <summary>Listens to the player between naps. The system wakes a sleeper up to a millisecond late, so the rest is waited out.</summary>
    private void Wait(double seconds)
    {
        var end = _watch.Elapsed.TotalSeconds + seconds;
        while ((int)((end - _watch.Elapsed.TotalSeconds) * 1000) - 1 is > 0 and var milliseconds)
        {
            window.Poll();
            Thread.Sleep(Math.Min(milliseconds, LongestNap));
        }
        while (_watch.Elapsed.TotalSeconds < end)
            Thread.SpinWait(50);
    }
}
