/*
 * Each time the component is enabled, it takes the node's current scale as the goal, shrinks both
 * axes to ScaleFrom and tweens back up over GrowUpDuration.
 */
using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Lets its node grow whenever it appears.</summary>
public sealed class AppearanceFromZeroScale : Component
{
    public required float GrowUpDuration { get; init; }

    public Easing ScaleEase { get; init; } = Ease.OutBack;

    public float ScaleFrom { get; init; }

    protected override void OnEnable()
    {
        var finalScale = Node.LocalScale;
        Node.LocalScale = new Vector2(ScaleFrom);
        Node.TweenScale(finalScale, GrowUpDuration).Ease(ScaleEase).LinkedTo(this);
    }
}
