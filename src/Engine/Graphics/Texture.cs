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
    private const uint Red = 0x1903;
    private const uint SourceOfAlpha = 0x8E45;

    private readonly Texture2D _handle;
    private readonly Layout _layout;

    public Texture(Pixels pixels) : this(pixels.Width, pixels.Height, pixels.IsWhite ? Layout.White : Layout.Colored, pixels.Data)
    {
    }

    /// <summary>Its content is undefined until it is updated.</summary>
    internal Texture(int width, int height) : this(width, height, Layout.Colored, [])
    {
    }

    private Texture(int width, int height, Layout layout, ReadOnlySpan<byte> content)
    {
        (Width, Height, IsWhite, _layout) = (width, height, layout == Layout.White, layout);
        var format = IsWhite ? PixelFormat.UncompressedGrayscale : PixelFormat.UncompressedR8G8B8A8;
        _handle = Raylib.LoadTextureFromImage(new Raylib_cs.Image { Width = 1, Height = 1, Mipmaps = 1, Format = format });
        Raylib.SetTextureFilter(_handle, TextureFilter.Bilinear);
        // Repeating, which nothing needs, would take a software driver half as long again.
        Raylib.SetTextureWrap(_handle, TextureWrap.Clamp);
        // Only now that the driver knows the filter does it keep no room for smaller copies, which would take a third more memory.
        Fill(content);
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

    /// <summary>Room for the marks of masks, beside a picture that is drawn into.</summary>
    internal static Texture ForMarks(int width, int height) => new(width, height, Layout.Marks, []);

    /// <summary>Replaces the part of the picture whose upper left corner is at (x, y).</summary>
    public void Update(int x, int y, Pixels pixels) => Update(x, y, pixels.Width, pixels.Height, pixels.Data);

    /// <summary>Takes some rows from a picture of the same size.</summary>
    internal void UpdateRows(Pixels pixels, int top, int count) =>
        Update(0, top, Width, count, pixels.Data.AsSpan(top * Width * 4, count * Width * 4));

    private unsafe void Update(int x, int y, int width, int height, ReadOnlySpan<byte> content)
    {
        var update = (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, byte*, void>)GraphicsLibrary.Find("glTexSubImage2D");
        Rlgl.EnableTexture(Id);
        fixed (byte* data = content)
            update(Plane, 0, x, y, width, height, _layout.Order, _layout.Type, data);
        Rlgl.DisableTexture();
    }

    private unsafe void Fill(ReadOnlySpan<byte> content)
    {
        var fill = (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, byte*, void>)GraphicsLibrary.Find("glTexImage2D");
        var set = (delegate* unmanaged<uint, uint, int, void>)GraphicsLibrary.Find("glTexParameteri");
        Rlgl.EnableTexture(Id);
        fixed (byte* data = content)
            fill(Plane, 0, _layout.Kept, Width, Height, 0, _layout.Order, _layout.Type, data);
        // The library takes the one channel for grey; here it covers too.
        if (IsWhite)
            set(Plane, SourceOfAlpha, (int)Red);
        Rlgl.DisableTexture();
    }

    /// <summary>A closed window has already taken its textures along.</summary>
    public void Dispose()
    {
        if (Raylib.IsWindowReady())
            Raylib.UnloadTexture(_handle);
    }

    /// <summary>How the graphics library names what a pixel is.</summary>
    /// <param name="Kept">What the driver keeps. It keeps colours in the order in which they come only if it may choose their size.</param>
    private sealed record Layout(int Kept, uint Order, uint Type)
    {
        private const uint Bytes = 0x1401;

        public static readonly Layout Colored = new(0x1908, 0x80E1, Bytes);
        public static readonly Layout White = new(0x8229, Red, Bytes);
        public static readonly Layout Marks = new(0x88F0, 0x84F9, 0x84FA);
    }
}

/// <summary>A picture in memory: rows of premultiplied colours, blue first, or of how much of white covers each pixel.</summary>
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
