/*
 * Spawns the bomb and heal bubbles under its own node and holds the splasher that plays the bomb's
 * flash. The mover steers a bubble for a given lifetime, and the splasher runs one flash at a
 * time, which hides its node when it ends.
 */
using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Ui.Battle;

/// <summary>The layer of the battle's screen on which bubbles float.</summary>
public sealed class BubblesUI : Component
{
    [Inject] private readonly Container _container = null!;

    public required Template BubbleBombButton { get; init; }

    public required Template BubbleHealButton { get; init; }

    public required BubbleBoosterBombSplasher Splasher { get; init; }

    public BubbleBoosterView SpawnBubbleBombButton() => _container.Spawn<BubbleBoosterView>(BubbleBombButton, Node);

    public BubbleBoosterView SpawnBubbleHealButton() => _container.Spawn<BubbleBoosterView>(BubbleHealButton, Node);
}

/// <summary>Lets the bomb's bubble drift to the left and back while it sinks.</summary>
public sealed class BubbleBoosterBombMover : Component
{
    public void Move(float lifeTime)
    {
        var bubble = (RectNode)Node;
        bubble.AnchoredPosition -= new Vector2(0, RandomExtensions.GetRandom(0, 20));
        // Each leg takes half the lifetime, so 6 seconds make 3 out and 3 back. The target is a
        // fixed anchored X, not an offset.
        bubble.TweenAnchoredX(RandomExtensions.GetRandom(-600, -400), lifeTime / 2).Ease(Ease.OutSine).BackAndForth(2).InRealTime().LinkedTo(this);
        // Relative, so the bubble ends 200 to 350 below its lowered start, just as the drift is
        // over.
        bubble.TweenAnchoredY(-RandomExtensions.GetRandom(200, 350), lifeTime).Relative().Ease(Ease.InOutSine).InRealTime().LinkedTo(this);
    }
}

/// <summary>The bomb's flash, which whitens the whole screen.</summary>
public sealed class BubbleBoosterBombSplasher : Component
{
    /// <summary>
    /// Only the alpha is tweened, so this near-white tint holds through the flash.
    /// </summary>
    private static readonly Color Unseen = new(0.9f, 0.9f, 0.9f, 0);

    private Tween? _flash;

    public required Graphic SplashImage { get; init; }

    public void Splash()
    {
        // A flash still running would otherwise hide the node in the middle of the new one.
        _flash?.Kill();
        SplashImage.Color = Unseen;
        Node.SetActive(true);
        // Takes 2.22 seconds in all: 0.02 to appear, 0.4 held, 1.8 to fade.
        _flash = World.Tweens.Sequence()
            .Append(SplashImage.TweenAlpha(1, 0.02f).Ease(Ease.InOutSine))
            .Wait(0.4f)
            .Append(SplashImage.TweenAlpha(0, 1.8f).Ease(Ease.OutSine))
            .Call(() => Node.SetActive(false))
            .LinkedTo(this);
    }
}
