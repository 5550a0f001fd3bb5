namespace Engine;

/// <summary>A picture in memory: rows of premultiplied RGBA bytes.</summary>
public sealed class Pixels(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Data { get; } = new byte[width * height * 4];
}
