using System.Numerics;

namespace Engine;

/// <summary>Shows text in its rectangle.</summary>
public sealed class Label : Graphic
{
    public string Text { get; set; } = "";
    public string PlainText => Text;

    protected override void Draw(DrawList list, Bounds area, in Matrix3x2 place, Color color)
    {
    }
}
