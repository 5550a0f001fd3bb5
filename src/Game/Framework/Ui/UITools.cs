using System.Numerics;

namespace Zorvel.Framework.Ui;

/// <summary>Short swellings that draw the eye, in real time. Without a target nothing happens.</summary>
public static class UITools
{
    private const float SquashedBy = 0.9f;

    /// <summary>Squashes the target a little and lets it spring back.</summary>
    public static void BumpScale(Node? target, float showDelay, float duration = 0.15f)
    {
        if (!Exists(target))
            return;
        var start = Settle(target);
        target.LocalScale = start * SquashedBy;
        target.TweenScale(start, duration).Ease(Ease.OutBack).After(showDelay).InRealTime();
    }

    /// <summary>Blows the target up once.</summary>
    public static void BigBumpScale(Node? target, float showDelay, float power = 0.1f, float duration = 0.25f)
    {
        if (!Exists(target))
            return;
        Settle(target);
        target.PunchScale(new Vector2(power), duration, vibrations: 1).After(showDelay).InRealTime();
    }

    /// <summary>Ends earlier bumps, so that a target never shrinks by being bumped again and again.</summary>
    private static Vector2 Settle(Node target)
    {
        target.KillTweens(complete: true);
        return target.LocalScale;
    }
}
