using System.Globalization;
using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Battle;

/// <summary>Shows how fast the battle runs, and for how long it still may.</summary>
public sealed class GameBoostButton : BaseButton
{
    private const float LightsUp = 0.25f;
    private const float GoesOut = 0.15f;

    private static readonly Color Dimmed = Color.Hex("A9C4E8");

    private int _shownSeconds = -1;

    public required Image SpeedImage { get; init; }

    public required Label SpeedValue { get; init; }

    /// <summary>Glows while a speed is chosen.</summary>
    public required CanvasGroup AnimationRoot { get; init; }

    public required Label TimerValue { get; init; }

    /// <param name="isTrial">Without a trial the timer goes; with one it comes at its next tick.</param>
    public void ChangeButtonState(bool isActive, bool isTrial, float speed)
    {
        SpeedImage.Color = isActive ? Color.White : Dimmed;
        SpeedValue.Text = string.Create(CultureInfo.InvariantCulture, $"×{speed}");
        World.Tweens.Kill(AnimationRoot);
        AnimationRoot.TweenAlpha(isActive ? 1 : 0, isActive ? LightsUp : GoesOut).InRealTime();
        if (!isTrial)
            TimerValue.Node.SetActive(false);
    }

    public void UpdateTimer(TimeSpan timeRemaining)
    {
        TimerValue.Node.SetActive(true);
        if (_shownSeconds == (int)timeRemaining.TotalSeconds)
            return;
        _shownSeconds = (int)timeRemaining.TotalSeconds;
        TimerValue.Text = timeRemaining.ToString(@"mm\:ss", CultureInfo.InvariantCulture);
    }
}

/// <summary>The gust that sweeps over a battle when it speeds up; not again for a player who taps through the speeds.</summary>
public sealed class GameBoostEffectView : UiComponent
{
    private const float CooldownInSeconds = 2;

    private float _lastTimeActivated = float.NegativeInfinity;

    /// <summary>Its clip switches the gust on and off.</summary>
    public required ClipPlayer Animation { get; init; }

    public required Node Gust { get; init; }

    public void Play()
    {
        if (World.Clock.RealTime - _lastTimeActivated <= CooldownInSeconds)
            return;
        _lastTimeActivated = World.Clock.RealTime;
        Animation.Play();
    }

    public void Stop()
    {
        Animation.Stop();
        Gust.SetActive(false);
    }
}
