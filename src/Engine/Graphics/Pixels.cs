namespace Engine;

/// <summary>A picture in memory: rows of premultiplied RGBA bytes, or of how much of white covers each pixel.</summary>
public sealed class Pixels(int width, int height, bool isWhite = false)
{
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>A white picture takes a quarter of the memory.</summary>
    public bool IsWhite { get; } = isWhite;

    public int PixelSize => IsWhite ? 1 : 4;

    public byte[] Data { get; } = new byte[width * height * (isWhite ? 1 : 4)];
}
