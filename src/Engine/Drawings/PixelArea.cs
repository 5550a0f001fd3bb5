using SkiaSharp;

namespace Engine;

/// <summary>A rectangle of a picture in memory that is read and written as a picture of its own.</summary>
internal readonly record struct PixelArea(Pixels Picture, int X, int Y, int Width, int Height)
{
    private int PixelSize => Picture.PixelSize;

    public Span<byte> Row(int y) => Picture.Data.AsSpan(((Y + y) * Picture.Width + X) * PixelSize, Width * PixelSize);

    public unsafe void Draw(Action<SKCanvas> draw)
    {
        fixed (byte* corner = Row(0))
        {
            var info = new SKImageInfo(Width, Height, Picture.IsWhite ? SKColorType.Alpha8 : SKColorType.Bgra8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (nint)corner, Picture.Width * PixelSize);
            draw(surface.Canvas);
        }
    }

    /// <summary>Repeats the outermost pixels around the area, so that nothing else shines in at its edges.</summary>
    public void RepeatEdges(int rim)
    {
        var around = new PixelArea(Picture, X - rim, Y - rim, Width + 2 * rim, Height + 2 * rim);
        for (var y = 0; y < Height; y++)
        {
            var row = around.Row(rim + y);
            for (var i = 0; i < rim; i++)
            {
                Row(y)[..PixelSize].CopyTo(row[(i * PixelSize)..]);
                Row(y)[^PixelSize..].CopyTo(row[^((i + 1) * PixelSize)..]);
            }
        }
        for (var i = 0; i < rim; i++)
        {
            around.Row(rim).CopyTo(around.Row(i));
            around.Row(rim + Height - 1).CopyTo(around.Row(rim + Height + i));
        }
    }
}
