namespace Zorvel.Offers.Boost;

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
