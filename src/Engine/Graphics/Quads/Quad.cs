using System.Numerics;

namespace Engine;

/// <summary>Four corners of a draw list, in order around the shape.</summary>
internal readonly ref struct Quad(Span<Vertex> corners)
{
    private readonly Span<Vertex> _corners = corners;

    public Paint Paint => _corners[0].Paint;

    public Bounds Area => new(
        Vector2.Min(Vector2.Min(_corners[0].Position, _corners[1].Position), Vector2.Min(_corners[2].Position, _corners[3].Position)),
        Vector2.Max(Vector2.Max(_corners[0].Position, _corners[1].Position), Vector2.Max(_corners[2].Position, _corners[3].Position)));

    /// <summary>A picture in one colour, turned perhaps but not bent. A strip that is plain shows a single dot of its texture, and is none.</summary>
    public bool IsPicture =>
        _corners[0].Texture.X != _corners[2].Texture.X && _corners[0].Texture.Y != _corners[2].Texture.Y
        && _corners[0].Paint == _corners[1].Paint && _corners[0].Paint == _corners[2].Paint && _corners[0].Paint == _corners[3].Paint
        && AreUpright(_corners[0].Texture, _corners[1].Texture, _corners[2].Texture, _corners[3].Texture)
        && Vector2.DistanceSquared(_corners[0].Position + _corners[2].Position, _corners[1].Position + _corners[3].Position) < 1e-8f;

    public bool IsUpright => AreUpright(_corners[0].Position, _corners[1].Position, _corners[2].Position, _corners[3].Position);

    public (Vector2 From, Vector2 To) Texture => (_corners[0].Texture, _corners[2].Texture);

    /// <summary>Of an upright picture.</summary>
    public Vector2 TextureAt(Vector2 point) =>
        _corners[0].Texture + (_corners[2].Texture - _corners[0].Texture) * (point - _corners[0].Position) / (_corners[2].Position - _corners[0].Position);

    /// <summary>Leaves of a picture what lies in a part of its texture.</summary>
    public void Crop(Vector2 from, Vector2 to)
    {
        var (corner, texture, size) = (_corners[0].Position, _corners[0].Texture, _corners[2].Texture - _corners[0].Texture);
        var (right, down) = (_corners[1].Position - corner, _corners[3].Position - corner);
        foreach (ref var vertex in _corners)
        {
            vertex.Texture = Vector2.Clamp(vertex.Texture, from, to);
            var part = (vertex.Texture - texture) / size;
            vertex.Position = corner + right * part.X + down * part.Y;
        }
    }

    /// <summary>Writes the part of an upright picture that lies in an area.</summary>
    public void CopyPart(Bounds area, Span<Vertex> target)
    {
        for (var i = 0; i < target.Length; i++)
        {
            var opposite = _corners[(i + 2) % 4].Position;
            var position = new Vector2(
                _corners[i].Position.X < opposite.X ? area.Min.X : area.Max.X, _corners[i].Position.Y < opposite.Y ? area.Min.Y : area.Max.Y);
            target[i] = new Vertex { Position = position, Texture = TextureAt(position), Paint = Paint };
        }
    }

    private static bool AreUpright(Vector2 a, Vector2 b, Vector2 c, Vector2 d) => a.Y == b.Y && b.X == c.X && c.Y == d.Y && d.X == a.X;
}
