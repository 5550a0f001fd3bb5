using System.Numerics;

namespace Engine;

public sealed partial class DrawList
{
    // A quad cut by four sides has at most eight corners.
    private readonly Vertex[] _shape = new Vertex[8];
    private readonly Vertex[] _cut = new Vertex[8];

    /// <summary>The area of the world outside of which nothing is drawn.</summary>
    internal Bounds? Clip { get; set; }

    /// <summary>Cuts the quad added last to an area, without breaking the batch.</summary>
    private void CutLast(Texture texture, Bounds clip)
    {
        var quad = _vertices.AsSpan(_count - 4, 4);
        var min = Vector2.Min(Vector2.Min(quad[0].Position, quad[1].Position), Vector2.Min(quad[2].Position, quad[3].Position));
        var max = Vector2.Max(Vector2.Max(quad[0].Position, quad[1].Position), Vector2.Max(quad[2].Position, quad[3].Position));
        if (min.X >= clip.Min.X && min.Y >= clip.Min.Y && max.X <= clip.Max.X && max.Y <= clip.Max.Y)
            return;

        quad.CopyTo(_shape);
        _count -= 4;
        if (!new Bounds(min, max).Overlaps(clip))
            return;
        var count = Cut(_shape, 4, _cut, Vector2.UnitX, clip.Min.X);
        count = Cut(_cut, count, _shape, -Vector2.UnitX, -clip.Max.X);
        count = Cut(_shape, count, _cut, Vector2.UnitY, clip.Min.Y);
        count = Cut(_cut, count, _shape, -Vector2.UnitY, -clip.Max.Y);
        for (var i = 1; i + 1 < count; i += 2)
        {
            var piece = Take(texture);
            piece[0] = _shape[0];
            piece[1] = _shape[i];
            piece[2] = _shape[i + 1];
            piece[3] = _shape[Math.Min(i + 2, count - 1)];
        }
    }

    /// <summary>Keeps the part of a shape that lies at least so far in a direction.</summary>
    private static int Cut(Vertex[] shape, int count, Vertex[] kept, Vector2 direction, float least)
    {
        var size = 0;
        for (var i = 0; i < count; i++)
        {
            ref var from = ref shape[i];
            ref var to = ref shape[(i + 1) % count];
            var here = Vector2.Dot(from.Position, direction) - least;
            var there = Vector2.Dot(to.Position, direction) - least;
            if (here >= 0)
                kept[size++] = from;
            if (here >= 0 != there >= 0)
                kept[size++] = Vertex.Lerp(from, to, here / (here - there));
        }
        return size;
    }
}
