namespace Zorvel.Ui.Flights;

/// <summary>Lets an icon jump for a moment. Jumps in quick succession go on from where the last one was.</summary>
public static class UIIconPump
{
    public static void Pump(Node icon, IconPumpData data)
    {
        icon.KillTweens();
        var left = (data.PumpStrength - icon.LocalScale.X) / (data.PumpStrength - 1);
        icon.World.Tweens.Sequence()
            .Append(icon.TweenScale(data.PumpStrength, data.InPumpDuration * Math.Max(left, 0)).Ease(Ease.OutSine))
            .Append(icon.TweenScale(1, data.OutPumpDuration).Ease(Ease.InOutSine))
            .Of(icon);
    }
}

/// <summary>How an icon jumps when something arrives at it.</summary>
/// <param name="PumpStrength">The size at the top of the jump.</param>
public readonly record struct IconPumpData(float InPumpDuration, float OutPumpDuration, float PumpStrength);
