using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>A picture on the graphics card. Made, changed and released on the game's thread.</summary>
public sealed class Texture : IDisposable
{
    private readonly Texture2D _handle;

    public Texture(Pixels pixels) : this(pixels.Width, pixels.Height, pixels.Data)
    {
    }

    /// <summary>Its content is undefined until it is updated.</summary>
    internal Texture(int width, int height) : this(width, height, [])
    {
    }

    private Texture(int width, int height, ReadOnlySpan<byte> content)
    {
        Width = width;
        Height = height;
        unsafe
        {
            fixed (byte* data = content)
                _handle = Raylib.LoadTextureFromImage(new Raylib_cs.Image
                {
                    Data = data, Width = Width, Height = Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
                });
        }
        Raylib.SetTextureFilter(_handle, TextureFilter.Bilinear);
        // Repeating, which nothing needs, would take a software driver half as long again.
        Raylib.SetTextureWrap(_handle, TextureWrap.Clamp);
        World.CurrentOrNone?.Events.Add("Texture", "made", $"{Width}x{Height}");
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>For code that draws with the window library itself.</summary>
    internal Texture2D Handle => _handle;

    internal uint Id => _handle.Id;

    /// <summary>Replaces the part of the picture whose upper left corner is at (x, y).</summary>
    public void Update(int x, int y, Pixels pixels) =>
        Raylib.UpdateTextureRec(_handle, new Rectangle(new Vector2(x, y), pixels.Width, pixels.Height), pixels.Data);

    /// <summary>Takes some rows from a picture of the same size.</summary>
    internal void UpdateRows(Pixels pixels, int top, int count) =>
        Raylib.UpdateTextureRec<byte>(_handle, new Rectangle(0, top, Width, count), pixels.Data.AsSpan(top * Width * 4, count * Width * 4));

    /// <summary>A closed window has already taken its textures along.</summary>
    public void Dispose()
    {
        if (Raylib.IsWindowReady())
            Raylib.UnloadTexture(_handle);
    }
}
