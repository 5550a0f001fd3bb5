using System.Numerics;

namespace Zorvel.Gameplay.Cameras;

/// <summary>A layer of the scenery, drawn twice side by side so that it can go on for ever.</summary>
public sealed class ParallaxLayerLabel : Component
{
    /// <summary>1 for what stands beside the road; less the farther away it is.</summary>
    public float Speed { get; init; }

    public SpriteView? FirstSpriteRenderer { get; init; }

    /// <summary>A layer without one passes by once.</summary>
    public SpriteView? RepeatedFirstSpriteRenderer { get; init; }

    /// <summary>Goes on by whole lengths, so that nobody sees it, until the first copy begins left of a point and the second right of it.</summary>
    internal void Wrap(float left)
    {
        if (FirstSpriteRenderer == null || RepeatedFirstSpriteRenderer == null)
            return;
        var first = FirstSpriteRenderer.Bounds.Left;
        var length = RepeatedFirstSpriteRenderer.Bounds.Left - first;
        var lengths = MathF.Floor((left - first) / length);
        if (lengths != 0)
            Node.LocalPosition += new Vector2(lengths * length, 0);
    }
}
