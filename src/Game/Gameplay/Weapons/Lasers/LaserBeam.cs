using System.Numerics;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A beam from its node to the right, whose ends keep their shape at any length.</summary>
public sealed class LaserBeam : Component
{
    private const float Shortest = 0.3f;

    /// <summary>On an object of its own, with its pivot in the middle.</summary>
    public required SpriteView Ray { get; init; }

    /// <summary>In the world's units, at a width of 1.</summary>
    public required float Thickness { get; init; }

    /// <summary>As a multiple of its thickness.</summary>
    public float Width { get; set; } = 1;

    public float Length
    {
        get;
        set
        {
            field = MathF.Max(value, Shortest);
            Ray.Size = new Vector2(field, Thickness * Width);
            Ray.Node.LocalPosition = new Vector2(field / 2, 0);
        }
    }
}
