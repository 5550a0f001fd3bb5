using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a quad as the graphics card gets it.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Vertex
{
    public Vector2 Position;
    public Vector2 Texture;
    public Paint Paint;

    public static Vertex Lerp(in Vertex from, in Vertex to, float part) => new()
    {
        Position = Vector2.Lerp(from.Position, to.Position, part),
        Texture = Vector2.Lerp(from.Texture, to.Texture, part),
        Paint = from.Paint,
    };
}
