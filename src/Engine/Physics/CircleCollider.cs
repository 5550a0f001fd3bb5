/*
 * Outlines itself as one point with a radius; changing the radius marks the collider stale.
 */
using System.Numerics;

namespace Engine;

public sealed class CircleCollider : Collider
{
    public float Radius
    {
        get;
        set => Set(ref field, value);
    } = 0.5f;

    private protected override void Outline(Hull hull, in Matrix3x2 toWorld) => hull.SetCircle(Offset, Radius, toWorld);
}
