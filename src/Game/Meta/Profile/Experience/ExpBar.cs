/*
 * Sets a bar and its counter to an experience value, either at once or by animating both together.
 */
namespace Zorvel.Meta.Profile;

/// <summary>Experience as a bar with its numbers.</summary>
public sealed record ExpBar(ProgressBar Bar, Label Counter)
{
    /// <summary>
    /// A goal of 0 gives an empty bar, and surplus is capped: 150 of 100 fills it, while the
    /// counter still reads 150/100.
    /// </summary>
    public static float Share(long exp, int goal) => goal > 0 ? Math.Min((float)exp / goal, 1) : 0;

    public void SetExp(int exp, int goal)
    {
        // A fill still running would overwrite the values set below.
        Counter.World.Tweens.Kill(Bar);
        Counter.World.Tweens.Kill(Counter);
        Bar.Value = Share(exp, goal);
        Counter.Text = Write(exp, goal);
    }

    /// <summary>Also while the game stands still.</summary>
    public void Fill(int from, int to, int goal, float delay, float seconds)
    {
        // Also stops an earlier fill, and shows the starting value during the delay.
        SetExp(from, goal);
        Bar.TweenTo(Share(to, goal), seconds).After(delay).InRealTime();
        Counter.TweenNumber(from, to, seconds, exp => Write(exp, goal)).After(delay).InRealTime();
    }

    private static string Write(long exp, int goal) => $"{exp}/{goal}";
}
