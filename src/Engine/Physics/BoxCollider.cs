using System.Numerics;

namespace Engine;

public sealed class BoxCollider : Collider
{
    public Vector2 Size
    {
        get;
        set => Set(ref field, value);
    } = Vector2.One;

    private protected override void Outline(Hull hull, in Matrix3x2 toWorld) => hull.SetBox(Offset, Size, toWorld);
}
