/*
 * Hands the hull a scaled, round-ended shape from its size and direction; setting a different
 * value marks the collider for re-outlining before the next query or step.
 */
using System.Numerics;

namespace Engine;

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
