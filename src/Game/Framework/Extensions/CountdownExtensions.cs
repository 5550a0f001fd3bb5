namespace Zorvel.Framework.Extensions;

/// <summary>Counts down by the device's clock, also while the game is paused.</summary>
public static class CountdownExtensions
{
    private const float SecondsBetweenTicks = 0.2f;

    /// <summary>Ticks at once, and from then on until the end has come or the timer is cancelled.</summary>
    /// <param name="tick">Is told whether it is over, and the time that is left. Then it may already start the next one.</param>
    public static void CountDownTo(this World world, DateTime end, CancellationTokenSource timer, Action<bool, TimeSpan> tick)
    {
        var nextTick = world.Clock.RealTime;
        world.Waits.EachFrame(Tick, timer.Token);
        Tick();

        void Tick()
        {
            if (world.Clock.RealTime < nextTick)
                return;
            nextTick = world.Clock.RealTime + SecondsBetweenTicks;
            var remaining = end - world.Clock.Now;
            var isOver = remaining <= TimeSpan.Zero;
            if (isOver)
                timer.Cancel();
            tick(isOver, remaining);
        }
    }
}
