using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>
/// What is drawn in one picture, from back to front. Areas are in drawing units, y up; the place says where their
/// origin lies in the world and how large they are there.
/// </summary>
public sealed partial class DrawList
{
    private const int FirstRoom = 1 << 14;

    private Vertex[] _vertices = new Vertex[FirstRoom];
    private int _count;
    private Texture? _texture;
    private Stencil _batchStencil;

    internal List<Batch> Batches { get; } = [];

    /// <summary>Pictures outside this part of the world are left out.</summary>
    internal Bounds? View { get; set; }

    internal ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, _count);

    /// <summary>A sprite in its own size, its pivot on the origin.</summary>
    public void Add(Sprite sprite, in Matrix3x2 place, Color color, Material? material = null)
    {
        if (sprite.Texture is not { } texture)
            return;
        var corner = new Vector2(-sprite.Pivot.X, sprite.Pivot.Y - sprite.Size.Y);
        Add(new Picture(texture, sprite.Region), new Bounds(corner, corner + sprite.Size), place, color, material);
    }

    /// <summary>A sprite stretched over an area; the borders of its slice keep their width.</summary>
    public void Add(Sprite sprite, Bounds area, in Matrix3x2 place, Color color, Material? material = null)
    {
        if (sprite.Texture is not { } texture)
            return;
        var picture = new Picture(texture, sprite.Region);
        if (sprite.Slice == default)
            Add(picture, area, place, color, material);
        else
            AddSliced(picture, sprite, area, place, color, material);
    }

    /// <summary>A part of a texture, in pixels, stretched over an area.</summary>
    public void Add(Texture texture, RectangleF region, Bounds area, in Matrix3x2 place, Color color, Material? material = null) =>
        Add(new Picture(texture, region), area, place, color, material);

    /// <summary>The piece of a ribbon between two cuts; the sprite runs along the ribbon from left to right.</summary>
    public void AddStrip(Sprite sprite, in StripEdge from, in StripEdge to, Material? material = null)
    {
        if (sprite.Texture is { } texture)
            AddStrip(new Picture(texture, sprite.Region), from, to, material);
    }

    /// <summary>Tells the quads of a batch where their texture will be bound.</summary>
    internal void SetTextureNumber(int batch, int number)
    {
        foreach (ref var vertex in VerticesOf(batch))
            vertex.Paint = vertex.Paint.OnTexture(number);
    }

    /// <summary>Colours and moves what was added since there were so many vertices.</summary>
    internal void Tint(int first, Scope scope)
    {
        foreach (ref var vertex in _vertices.AsSpan(first.._count))
        {
            vertex.Position += scope.Shift;
            vertex.Paint = vertex.Paint.Times(scope.Tint);
        }
    }

    /// <summary>What the quads of a batch cover, counted as often as they lie over each other.</summary>
    internal float AreaOf(int batch) => AreaOf(VerticesOf(batch));

    private static float AreaOf(ReadOnlySpan<Vertex> vertices)
    {
        var area = 0f;
        for (var quad = vertices; !quad.IsEmpty; quad = quad[4..])
        {
            var (first, second) = (quad[2].Position - quad[0].Position, quad[3].Position - quad[1].Position);
            area += MathF.Abs(first.X * second.Y - first.Y * second.X) / 2;
        }
        return area;
    }

    /// <summary>All quads of a batch are tinted and nothing else.</summary>
    internal bool IsPlain(int batch)
    {
        foreach (ref readonly var vertex in VerticesOf(batch))
        {
            if (!vertex.Paint.IsPlain)
                return false;
        }
        return true;
    }

    internal void Clear()
    {
        _count = 0;
        Batches.Clear();
        _texture = null;
        Clip = null;
        ClearMasks();
    }

    /// <summary>Of the batch that would follow the last one too.</summary>
    internal int FirstQuadOf(int batch) => batch < Batches.Count ? Batches[batch].FirstQuad : _count / 4;

    private Span<Vertex> VerticesOf(int batch) => _vertices.AsSpan((FirstQuadOf(batch) * 4)..(FirstQuadOf(batch + 1) * 4));

    private void Add(in Picture picture, Bounds area, in Matrix3x2 place, Color color, Material? material)
    {
        if (color.A <= 0)
            return;
        if (material is { Outline: true })
            AddOutline(picture, area, place, color, material);
        var paint = Paint.Of(color, material);
        if (material is { Scroll: not 0 })
            AddScrolled(picture, area, place, paint, material.Scroll);
        else
            AddPiece(picture, area, place, paint);
    }

    private void AddStrip(in Picture picture, in StripEdge from, in StripEdge to, Material? material)
    {
        var (first, second) = (Paint.Of(from.Color, material), Paint.Of(to.Color, material));
        AddCorners(picture.Texture,
            new Vertex { Position = from.Top, Texture = picture.At(new Vector2(from.Along, 0)), Paint = first },
            new Vertex { Position = to.Top, Texture = picture.At(new Vector2(to.Along, 0)), Paint = second },
            new Vertex { Position = to.Bottom, Texture = picture.At(new Vector2(to.Along, 1)), Paint = second },
            new Vertex { Position = from.Bottom, Texture = picture.At(new Vector2(from.Along, 1)), Paint = first });
    }

    private void AddPiece(in Picture picture, Bounds area, in Matrix3x2 place, Paint paint)
    {
        // Each corner by itself, so that neighbours share the same numbers, or some drivers would leave gaps.
        var corner = Vector2.Transform(new Vector2(area.Min.X, area.Max.Y), place);
        var right = Vector2.Transform(area.Max, place);
        var down = Vector2.Transform(area.Min, place);
        if (IsOutside(corner, right - corner, down - corner))
            return;

        var quad = Take(picture.Texture);
        quad[0] = new Vertex { Position = corner, Texture = picture.Min, Paint = paint };
        quad[1] = new Vertex { Position = right, Texture = new Vector2(picture.Max.X, picture.Min.Y), Paint = paint };
        quad[2] = new Vertex { Position = Vector2.Transform(new Vector2(area.Max.X, area.Min.Y), place), Texture = picture.Max, Paint = paint };
        quad[3] = new Vertex { Position = down, Texture = new Vector2(picture.Min.X, picture.Max.Y), Paint = paint };
        if (Clip is { } clip)
            CutLast(picture.Texture, clip);
    }

    private bool IsOutside(Vector2 corner, Vector2 right, Vector2 down)
    {
        if (View is not { } view)
            return false;
        var center = corner + (right + down) / 2;
        var reach = (Vector2.Abs(right) + Vector2.Abs(down) + view.Size) / 2;
        var distance = Vector2.Abs(center - view.Center);
        return distance.X > reach.X || distance.Y > reach.Y;
    }

    /// <summary>Any four corners in the world, in order around the shape.</summary>
    private void AddCorners(Texture texture, in Vertex a, in Vertex b, in Vertex c, in Vertex d)
    {
        var quad = Take(texture);
        (quad[0], quad[1], quad[2], quad[3]) = (a, b, c, d);
        if (Clip is { } clip)
            CutLast(texture, clip);
    }

    private Span<Vertex> Take(Texture texture)
    {
        if (_count + 4 > _vertices.Length)
            Array.Resize(ref _vertices, _vertices.Length * 2);
        if (texture != _texture || _stencil != _batchStencil)
            BeginBatch(texture);
        _count += 4;
        return _vertices.AsSpan(_count - 4, 4);
    }

    private void BeginBatch(Texture texture)
    {
        Batches.Add(new Batch(texture, _count / 4, _stencil));
        (_texture, _batchStencil) = (texture, _stencil);
    }
}

/// <summary>Quads that go to the graphics card in one call; they reach to the beginning of the next batch.</summary>
/// <param name="TakesBackdrop">Copies what is drawn so far into the texture first.</param>
internal readonly record struct Batch(Texture Texture, int FirstQuad, Stencil Stencil, bool TakesBackdrop = false);

/// <summary>A cut across a ribbon: its two ends in the world, the part of the sprite's length that lies there, and its colour.</summary>
public readonly record struct StripEdge(Vector2 Top, Vector2 Bottom, float Along, Color Color);
