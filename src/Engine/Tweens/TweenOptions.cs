using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>How a tween is set up: <c>node.TweenPosition(to, 0.3f).Ease(Ease.OutBack).After(0.1f).InRealTime()</c>.</summary>
public static class TweenOptions
{
    public const int Forever = -1;

    /// <summary>The course of one pass; values slow down towards their end by default, sequences run evenly.</summary>
    public static T Ease<T>(this T tween, Easing easing) where T : Tween
    {
        tween.Easing = easing;
        return tween;
    }

    /// <summary>Waits before it starts; the start value is read then.</summary>
    public static T After<T>(this T tween, float seconds) where T : Tween
    {
        tween.Delay = Math.Max(seconds, 0);
        return tween;
    }

    /// <summary>Goes on while the game is paused, at the same speed whatever the game's.</summary>
    public static T InRealTime<T>(this T tween, bool really = true) where T : Tween
    {
        tween.IsRealTime = really;
        return tween;
    }

    /// <summary>Runs it faster or slower than its clock.</summary>
    public static T AtPace<T>(this T tween, float pace) where T : Tween
    {
        tween.Pace = pace;
        return tween;
    }

    /// <summary>Plays it several times, or until it is killed; each pass starts again where the first did.</summary>
    public static T Loop<T>(this T tween, int passes = Forever) where T : Tween
    {
        tween.Passes = passes == Forever ? Forever : Math.Max(passes, 1);
        return tween;
    }

    /// <summary>The same, with every second pass played backwards.</summary>
    public static T BackAndForth<T>(this T tween, int passes = Forever) where T : Tween
    {
        tween.IsBackAndForth = true;
        return tween.Loop(passes);
    }

    /// <summary>The end is counted from the value at the start.</summary>
    public static T Relative<T>(this T tween) where T : Tween
    {
        tween.IsRelative = true;
        return tween;
    }

    /// <summary>A name by which it can be killed.</summary>
    public static T Named<T>(this T tween, object id) where T : Tween
    {
        tween.Id = id;
        return tween;
    }

    /// <summary>What it counts as moving, when tweens are killed by target; it ends with it.</summary>
    public static T Of<T>(this T tween, object target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    /// <summary>Ends with these objects, beside its target.</summary>
    public static T LinkedTo<T>(this T tween, Mortal thing, Mortal? other = null) where T : Tween
    {
        tween.Link = thing;
        tween.SecondLink = other;
        return tween;
    }

    /// <summary>When the motion starts, after any delay.</summary>
    public static T OnStart<T>(this T tween, Action call) where T : Tween
    {
        tween.Started += call;
        return tween;
    }

    /// <summary>After each change.</summary>
    public static T OnUpdate<T>(this T tween, Action call) where T : Tween
    {
        tween.Updated += call;
        return tween;
    }

    /// <summary>When it reached its end; not when it was merely killed.</summary>
    public static T OnDone<T>(this T tween, Action call) where T : Tween
    {
        tween.Done += call;
        return tween;
    }

    /// <summary>When it is over, whether it reached its end, was killed or lost its object.</summary>
    public static T OnEnd<T>(this T tween, Action call) where T : Tween
    {
        tween.Over += call;
        return tween;
    }

    /// <summary>Awaits the end, however it comes; without a tween nothing is awaited.</summary>
    public static TaskAwaiter GetAwaiter(this Tween? tween) => (tween?.Ended ?? Task.CompletedTask).GetAwaiter();
}
