/*
 * Fades one image in and out as a tween sequence, and keeps its node switched on just for that
 * time.
 */
namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>The bomb's flash, which whitens the whole screen.</summary>
public sealed class BubbleBoosterBombSplasher : Component
{
    private static readonly Color Unseen = new(0.9f, 0.9f, 0.9f, 0);

    private Tween? _flash;

    public required Graphic SplashImage { get; init; }

    public void Splash()
    {
        // A flash lasts 0.02 + 0.4 + 1.8 = 2.22 seconds, and an older one still running would hide
        // the node in the middle of the new one.
        _flash?.Kill();
        SplashImage.Color = Unseen;
        Node.SetActive(true);
        _flash = World.Tweens.Sequence()
            .Append(SplashImage.TweenAlpha(1, 0.02f).Ease(Ease.InOutSine))
            .Wait(0.4f)
            .Append(SplashImage.TweenAlpha(0, 1.8f).Ease(Ease.OutSine))
            .Call(() => Node.SetActive(false))
            .LinkedTo(this);
    }
}
