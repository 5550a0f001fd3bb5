namespace Engine;

/// <summary>A pair of values at a part of a clip's length, written as <c>(0.5f, 0, 0.1f)</c>.</summary>
public readonly record struct PointFrame(float At, float X, float Y, Easing? Easing = null)
{
    public static implicit operator PointFrame((float At, float X, float Y) key) => new(key.At, key.X, key.Y);

    public static implicit operator PointFrame((float At, float X, float Y, Easing Easing) key) =>
        new(key.At, key.X, key.Y, key.Easing);
}
