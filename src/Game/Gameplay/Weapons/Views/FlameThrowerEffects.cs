namespace Zorvel.Gameplay.Weapons;

/// <summary>The jet of a flamethrower or cryo gun.</summary>
public sealed class FlameThrowerEffects : Component
{
    private readonly List<(Spread Size, Spread Speed)> _starts = [];

    public required IReadOnlyList<ParticleSystem> MainFlameEffect { get; init; }

    public void Play()
    {
        foreach (var system in MainFlameEffect)
            system.Play(withChildren: false);
    }

    /// <summary>What has left the mouth flies on.</summary>
    public void Stop()
    {
        foreach (var system in MainFlameEffect)
            system.Stop(withChildren: false);
    }

    /// <summary>It grows from the mouth, like the box in which it hurts.</summary>
    public void MultiplySize(float val)
    {
        foreach (var (system, start) in MainFlameEffect.Zip(_starts))
            (system.Size, system.Speed) = (start.Size * val, start.Speed * val);
    }

    protected override void OnCreate() => _starts.AddRange(MainFlameEffect.Select(static system => (system.Size, system.Speed)));
}

/// <summary>What glows on a weapon while its jet is on.</summary>
public sealed class FlameThrowerSpriteEffects : Component
{
    private const float FadeSeconds = 0.5f;

    private Tween? _fadeTween;

    public required SpriteView HotSpriteRenderer { get; init; }

    public void Play() => FadeTo(1);

    public void Stop() => FadeTo(0);

    /// <summary>Glows at once.</summary>
    public void ForceSet()
    {
        _fadeTween?.Kill();
        HotSpriteRenderer.Alpha = 1;
    }

    private void FadeTo(float alpha)
    {
        _fadeTween?.Kill();
        _fadeTween = World.Tweens
            .To(HotSpriteRenderer, static view => view.Alpha, static (view, value) => view.Alpha = value, alpha, FadeSeconds)
            .LinkedTo(this);
    }
}
