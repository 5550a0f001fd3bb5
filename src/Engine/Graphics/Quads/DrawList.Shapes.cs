using System.Numerics;

namespace Engine;

public sealed partial class DrawList
{
    private const int OutlineCopies = 12;
    private const int RingPieces = 64;

    private Texture? _white;

    /// <summary>An area of one colour.</summary>
    public void Add(Bounds area, in Matrix3x2 place, Color color) => Add(White(), area, place, color, null);

    /// <summary>A ring about the origin, whose colour changes from its inner to its outer edge.</summary>
    public void AddRing(float inner, float outer, in Matrix3x2 place, Color innerColor, Color outerColor)
    {
        var white = White();
        var (innerPaint, outerPaint) = (Paint.Of(innerColor, null), Paint.Of(outerColor, null));
        for (var i = 0; i < RingPieces; i++)
        {
            var (from, to) = (Angles.Direction(i * 360f / RingPieces), Angles.Direction((i + 1) * 360f / RingPieces));
            AddCorners(white.Texture,
                At(from * inner, innerPaint, place), At(from * outer, outerPaint, place),
                At(to * outer, outerPaint, place), At(to * inner, innerPaint, place));
        }

        Vertex At(Vector2 point, Paint paint, in Matrix3x2 place) =>
            new() { Position = Vector2.Transform(point, place), Texture = white.At(new Vector2(0.5f)), Paint = paint };
    }

    /// <summary>A ribbon that is plain but for the colours of its cuts, which pass into each other.</summary>
    public void AddStrip(in StripEdge from, in StripEdge to) => AddStrip(White(), from, to, null);

    /// <summary>Shows a part of a sprite that is stretched over an area, for bars and clocks.</summary>
    public void AddFilled(Sprite sprite, Bounds area, Fill fill, in Matrix3x2 place, Color color, Material? material = null)
    {
        var amount = Math.Clamp(fill.Amount, 0, 1);
        if (sprite.Texture is not { } texture || amount <= 0)
            return;
        var picture = new Picture(texture, sprite.Region);
        if (fill.From is FillFrom.Clockwise or FillFrom.CounterClockwise)
        {
            AddSector(picture, area, amount, fill.From == FillFrom.Clockwise, place, Paint.Of(color, material));
            return;
        }
        var (from, to) = fill.From switch
        {
            FillFrom.Left => (Vector2.Zero, new Vector2(amount, 1)),
            FillFrom.Right => (new Vector2(1 - amount, 0), Vector2.One),
            FillFrom.Top => (Vector2.Zero, new Vector2(1, amount)),
            _ => (new Vector2(0, 1 - amount), Vector2.One),
        };
        Add(picture.Cut(from, to), Part(area, from, to), place, color, material);
    }

    /// <summary>A piece of an area, in parts of it from 0 to 1 from the upper left.</summary>
    private static Bounds Part(Bounds area, Vector2 from, Vector2 to) => new(
        new Vector2(area.Left + area.Width * from.X, area.Top - area.Height * to.Y),
        new Vector2(area.Left + area.Width * to.X, area.Top - area.Height * from.Y));

    private void AddSliced(in Picture picture, Sprite sprite, Bounds area, in Matrix3x2 place, Color color, Material? material)
    {
        var slice = sprite.Slice;
        var shrink = Math.Min(1, Math.Min(
            area.Width / Math.Max(1, slice.Left + slice.Right), area.Height / Math.Max(1, slice.Top + slice.Bottom)));
        ReadOnlySpan<float> sourceX = [0, slice.Left / sprite.Size.X, 1 - slice.Right / sprite.Size.X, 1];
        ReadOnlySpan<float> sourceY = [0, slice.Top / sprite.Size.Y, 1 - slice.Bottom / sprite.Size.Y, 1];
        ReadOnlySpan<float> x = [area.Left, area.Left + slice.Left * shrink, area.Right - slice.Right * shrink, area.Right];
        ReadOnlySpan<float> y = [area.Top, area.Top - slice.Top * shrink, area.Bottom + slice.Bottom * shrink, area.Bottom];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var piece = new Bounds(new Vector2(x[column], y[row + 1]), new Vector2(x[column + 1], y[row]));
                if (piece.IsEmpty)
                    continue;
                var part = picture.Cut(new Vector2(sourceX[column], sourceY[row]), new Vector2(sourceX[column + 1], sourceY[row + 1]));
                Add(part, piece, place, color, material);
            }
        }
    }

    private void AddScrolled(in Picture picture, Bounds area, in Matrix3x2 place, Paint paint, float scroll)
    {
        var cut = scroll - MathF.Floor(scroll);
        AddPiece(picture.Cut(new Vector2(0, cut), Vector2.One), Part(area, Vector2.Zero, new Vector2(1, 1 - cut)), place, paint);
        if (cut > 0)
            AddPiece(picture.Cut(Vector2.Zero, new Vector2(1, cut)), Part(area, new Vector2(0, 1 - cut), Vector2.One), place, paint);
    }

    private void AddOutline(in Picture picture, Bounds area, in Matrix3x2 place, Color color, Material material)
    {
        var paint = Paint.Silhouette(material.OutlineColor.Fade(color.A));
        for (var i = 0; i < OutlineCopies; i++)
        {
            var offset = Angles.Direction(i * 360f / OutlineCopies) * material.OutlineWidth;
            AddPiece(picture, new Bounds(area.Min + offset, area.Max + offset), place, paint);
        }
    }

    /// <summary>A sector around the centre, in up to eight pieces between the corners and the middles of the sides.</summary>
    private void AddSector(in Picture picture, Bounds area, float amount, bool isClockwise, in Matrix3x2 place, Paint paint)
    {
        const int pieces = 8;
        var center = Corner(picture, area, new Vector2(0.5f), place, paint);
        for (var i = 0; i < pieces && amount * pieces > i; i++)
        {
            var from = Corner(picture, area, OnRim((float)i / pieces, isClockwise), place, paint);
            var to = Corner(picture, area, OnRim(Math.Min(amount, (i + 1f) / pieces), isClockwise), place, paint);
            AddCorners(picture.Texture, center, from, to, to);
        }
    }

    private static Vertex Corner(in Picture picture, Bounds area, Vector2 part, in Matrix3x2 place, Paint paint) => new()
    {
        Position = Vector2.Transform(new Vector2(area.Left + area.Width * part.X, area.Top - area.Height * part.Y), place),
        Texture = picture.At(part),
        Paint = paint,
    };

    /// <summary>Where a hand that turned from the top by a part of the circle meets the unit square.</summary>
    private static Vector2 OnRim(float turn, bool isClockwise)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        var hand = new Vector2(isClockwise ? sin : -sin, -cos);
        return new Vector2(0.5f) + hand * (0.5f / Math.Max(MathF.Abs(hand.X), MathF.Abs(hand.Y)));
    }

    private Picture White() => new(_white ??= MakeWhite(), new(1, 1, 1, 1));

    private static Texture MakeWhite()
    {
        var pixels = new Pixels(3, 3);
        pixels.Data.AsSpan().Fill(255);
        return new Texture(pixels) { Cover = new Cover(pixels) };
    }
}
