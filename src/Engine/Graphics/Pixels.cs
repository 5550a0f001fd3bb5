namespace Engine;

/// <summary>A picture in memory: rows of premultiplied RGBA bytes.</summary>
public sealed class Pixels(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Data { get; } = new byte[width * height * 4];

    public Span<byte> Row(int y) => Data.AsSpan(y * Width * 4, Width * 4);

    /// <summary>Copies a picture into this one and repeats its outermost pixels around it, so that nothing else shines in at its edges.</summary>
    public void Insert(Pixels picture, int x, int y, int rim)
    {
        for (var row = -rim; row < picture.Height + rim; row++)
        {
            var source = picture.Row(Math.Clamp(row, 0, picture.Height - 1));
            var target = Row(y + row).Slice((x - rim) * 4, (picture.Width + 2 * rim) * 4);
            source.CopyTo(target[(rim * 4)..]);
            for (var i = 0; i < rim; i++)
            {
                source[..4].CopyTo(target[(i * 4)..]);
                source[^4..].CopyTo(target[^((i + 1) * 4)..]);
            }
        }
    }
}
