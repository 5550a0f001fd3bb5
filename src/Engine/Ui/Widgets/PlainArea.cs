using System.Numerics;

namespace Engine;

/// <summary>Fills its rectangle with its colour.</summary>
public sealed class PlainArea : Graphic
{
    protected override void Draw(DrawList list, Bounds area, in Matrix3x2 place, Color color) =>
        list.Add(area, place, color);
}
