using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Memory of the graphics card for some thousand quads.</summary>
internal sealed unsafe class QuadBuffer : IDisposable
{
    /// <summary>As many quads as 16-bit numbers can name corners.</summary>
    public const int Capacity = 1 << 14;

    private const int Float = 0x1406;
    private const int UnsignedByte = 0x1401;

    private readonly uint _array;
    private readonly uint _vertices;
    private readonly uint _corners;

    public QuadBuffer()
    {
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _vertices = Rlgl.LoadVertexBuffer(null, Capacity * 4 * sizeof(Vertex), true);
        SetAttribute(0, 2, Float, 0);
        SetAttribute(1, 2, Float, 8);
        SetAttribute(2, 4, UnsignedByte, 16);
        SetAttribute(3, 4, UnsignedByte, 20);
        fixed (ushort* corners = Corners())
            _corners = Rlgl.LoadVertexBufferElement(corners, Capacity * 6 * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    public void Upload(ReadOnlySpan<Vertex> vertices)
    {
        fixed (Vertex* data = vertices)
            Rlgl.UpdateVertexBuffer(_vertices, data, vertices.Length * sizeof(Vertex), 0);
    }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(first * 6, count * 6, null);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_corners);
    }

    private static void SetAttribute(uint place, int parts, int type, int offset)
    {
        Rlgl.SetVertexAttribute(place, parts, type, type == UnsignedByte, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(place);
    }

    private static ushort[] Corners()
    {
        var corners = new ushort[Capacity * 6];
        for (var i = 0; i < Capacity; i++)
        {
            ReadOnlySpan<int> triangles = [0, 1, 2, 0, 2, 3];
            for (var corner = 0; corner < 6; corner++)
                corners[i * 6 + corner] = (ushort)(i * 4 + triangles[corner]);
        }
        return corners;
    }
}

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
