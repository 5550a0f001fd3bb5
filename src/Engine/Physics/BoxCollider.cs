/*
 * Collider shapes that differ in their measures and in the outline they give the hull, built from
 * Offset, those measures and the world matrix.
 */
using System.Numerics;

namespace Engine;

public sealed class BoxCollider : Collider
{
    public Vector2 Size
    {
        get;
        // Changes go through Set, while the initialiser below fills the field directly.
        set => Set(ref field, value);
    } = Vector2.One;

    private protected override void Outline(Hull hull, in Matrix3x2 toWorld) => hull.SetBox(Offset, Size, toWorld);
}

public sealed class CircleCollider : Collider
{
    public float Radius
    {
        get;
        // A radius, so the default circle is 1 across, as wide as the default box.
        set => Set(ref field, value);
    } = 0.5f;

    private protected override void Outline(Hull hull, in Matrix3x2 toWorld) => hull.SetCircle(Offset, Radius, toWorld);
}

/// <summary>A box with round ends, standing or lying.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector2 Size
    {
        get;
        set => Set(ref field, value);
    } = new(1, 2);

    public bool Lies
    {
        get;
        set => Set(ref field, value);
    }

    private protected override void Outline(Hull hull, in Matrix3x2 toWorld) =>
        hull.SetCapsule(Offset, Size, Lies, toWorld);
}
