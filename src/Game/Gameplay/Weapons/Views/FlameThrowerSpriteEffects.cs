/*
 * Fades a weapon's glow in and out through one tween, which each new change replaces.
 */
namespace Zorvel.Gameplay.Weapons;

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
        // A fade still running would overwrite the full alpha.
        _fadeTween?.Kill();
        HotSpriteRenderer.Alpha = 1;
    }

    private void FadeTo(float alpha)
    {
        // Play and Stop can follow closely; without this, two tweens would pull the alpha both
        // ways.
        _fadeTween?.Kill();
        _fadeTween = World.Tweens
            .To(HotSpriteRenderer, static view => view.Alpha, static (view, value) => view.Alpha = value, alpha, FadeSeconds)
            .LinkedTo(this);
    }
}
