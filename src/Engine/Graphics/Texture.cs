using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// A picture on the graphics card. Made, changed and released on the game's thread. Its width and height should be no powers of two:
/// drivers without a graphics card compile the shaders once more for each mixture of such textures with others.
/// </summary>
public sealed class Texture : IDisposable
{
    private const uint Plane = 0x0DE1;
    private const int Rgba8 = 0x8058, Red8 = 0x8229;
    private const uint Rgba = 0x1908, Red = 0x1903;
    private const uint Bytes = 0x1401;
    private const uint SourceOfAlpha = 0x8E45;

    private readonly Texture2D _handle;

    public Texture(Pixels pixels) : this(pixels.Width, pixels.Height, pixels.Data, pixels.IsWhite)
    {
    }

    /// <summary>Its content is undefined until it is updated.</summary>
    internal Texture(int width, int height) : this(width, height, [])
    {
    }

    private Texture(int width, int height, ReadOnlySpan<byte> content, bool isWhite = false)
    {
        (Width, Height, IsWhite) = (width, height, isWhite);
        var format = isWhite ? PixelFormat.UncompressedGrayscale : PixelFormat.UncompressedR8G8B8A8;
        _handle = Raylib.LoadTextureFromImage(new Raylib_cs.Image { Width = 1, Height = 1, Mipmaps = 1, Format = format });
        Raylib.SetTextureFilter(_handle, TextureFilter.Bilinear);
        // Repeating, which nothing needs, would take a software driver half as long again.
        Raylib.SetTextureWrap(_handle, TextureWrap.Clamp);
        // Only now that the driver knows the filter does it keep no room for smaller copies, which would take a third more memory.
        Fill(content, isWhite);
        (_handle.Width, _handle.Height) = (width, height);
        World.CurrentOrNone?.Events.Add("Texture", "made", $"{Width}x{Height}");
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>It knows only how much of white covers each pixel.</summary>
    internal bool IsWhite { get; }

    /// <summary>None where the picture changes.</summary>
    internal Cover? Cover { get; init; }

    /// <summary>For code that draws with the window library itself.</summary>
    internal Texture2D Handle => _handle;

    internal uint Id => _handle.Id;

    /// <summary>Replaces the part of the picture whose upper left corner is at (x, y).</summary>
    public void Update(int x, int y, Pixels pixels) =>
        Raylib.UpdateTextureRec(_handle, new Rectangle(new Vector2(x, y), pixels.Width, pixels.Height), pixels.Data);

    /// <summary>Takes some rows from a picture of the same size.</summary>
    internal void UpdateRows(Pixels pixels, int top, int count) =>
        Raylib.UpdateTextureRec<byte>(_handle, new Rectangle(0, top, Width, count), pixels.Data.AsSpan(top * Width * 4, count * Width * 4));

    private unsafe void Fill(ReadOnlySpan<byte> content, bool isWhite)
    {
        var fill = (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, byte*, void>)GraphicsLibrary.Find("glTexImage2D");
        var set = (delegate* unmanaged<uint, uint, int, void>)GraphicsLibrary.Find("glTexParameteri");
        Rlgl.EnableTexture(Id);
        fixed (byte* data = content)
            fill(Plane, 0, isWhite ? Red8 : Rgba8, Width, Height, 0, isWhite ? Red : Rgba, Bytes, data);
        // The library takes the one channel for grey; here it covers too.
        if (isWhite)
            set(Plane, SourceOfAlpha, (int)Red);
        Rlgl.DisableTexture();
    }

    /// <summary>A closed window has already taken its textures along.</summary>
    public void Dispose()
    {
        if (Raylib.IsWindowReady())
            Raylib.UnloadTexture(_handle);
    }
}

/// <summary>A picture in memory: rows of premultiplied RGBA bytes, or of how much of white covers each pixel.</summary>
public sealed class Pixels(int width, int height, bool isWhite = false)
{
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>A white picture takes a quarter of the memory.</summary>
    public bool IsWhite { get; } = isWhite;

    public int PixelSize => IsWhite ? 1 : 4;

    public byte[] Data { get; } = new byte[width * height * (isWhite ? 1 : 4)];

    internal Cover? Cover { get; set; }
}
