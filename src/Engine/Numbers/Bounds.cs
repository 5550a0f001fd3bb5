using System.Numerics;

namespace Engine;

/// <summary>An upright box around something, in world units.</summary>
public readonly record struct Bounds(Vector2 Center, Vector2 Extents)
{
    public Vector2 Min => Center - Extents;

    public Vector2 Max => Center + Extents;

    public Vector2 Size => Extents * 2;

    public static Bounds FromCorners(Vector2 min, Vector2 max) => new((min + max) / 2, (max - min) / 2);

    public bool Contains(Vector2 point)
    {
        var distance = Vector2.Abs(point - Center);
        return distance.X <= Extents.X && distance.Y <= Extents.Y;
    }

    public bool Overlaps(Bounds other)
    {
        var distance = Vector2.Abs(other.Center - Center);
        var reach = Extents + other.Extents;
        return distance.X <= reach.X && distance.Y <= reach.Y;
    }
}
