using System.Drawing;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Pictures of letters, each painted once for its size, layer and look.</summary>
internal sealed class GlyphAtlas(World world)
{
    private readonly record struct Key(FontFace Face, int Number, GlyphLayer Layer, GlyphLook Look, int Tilt, int Pixels);

    private readonly Dictionary<Key, GlyphPicture> _pictures = [];
    private readonly List<GlyphPage> _pages = [];

    public IReadOnlyList<GlyphPage> Pages => _pages;

    /// <param name="tilt">Degrees by which the letter leans.</param>
    /// <param name="pixels">Wanted pixels for the font size.</param>
    public GlyphPicture Get(FontGlyph glyph, GlyphLayer layer, GlyphLook look, float tilt, float pixels)
    {
        var key = new Key(glyph.Face, glyph.Number, layer, look, (int)(tilt * 10), Step(pixels));
        if (!_pictures.TryGetValue(key, out var picture))
            _pictures[key] = picture = Paint(glyph, key);
        return picture;
    }

    public void Release() => _pages.ForEach(page => page.Release());

    /// <summary>Sizes that hardly differ share their pictures, which keeps a text that grows slowly from filling the pages.</summary>
    private static int Step(float pixels)
    {
        var step = pixels <= 32 ? 1 : pixels <= 96 ? 4 : 16;
        return Math.Clamp((int)MathF.Ceiling(pixels / step) * step, 4, 320);
    }

    private GlyphPicture Paint(FontGlyph glyph, Key key)
    {
        using var shape = glyph.Face.Shape(glyph.Number);
        if (shape.IsEmpty)
            return GlyphPicture.Empty;
        shape.Transform(SKMatrix.CreateScale(key.Pixels, key.Pixels)
            .PreConcat(SKMatrix.CreateRotationDegrees(key.Tilt / 10f, glyph.Advance / 2, -Font.CapitalHeight / 2)));

        var painter = new GlyphPainter(shape, key.Layer, key.Look, key.Pixels);
        var box = painter.Area;
        var (page, area) = Reserve(box.Width, box.Height);
        area.Draw(canvas =>
        {
            canvas.Translate(-box.Left, -box.Top);
            painter.Paint(canvas);
        });
        page.Update(area);
        return new GlyphPicture(page, new RectangleF(area.X, area.Y, area.Width, area.Height),
            new Vector2(box.Left, box.Top) / key.Pixels, new Vector2(box.Width, box.Height) / key.Pixels);
    }

    private (GlyphPage Page, PixelArea Area) Reserve(int width, int height)
    {
        foreach (var page in _pages)
        {
            if (page.Reserve(width, height) is { } area)
                return (page, area);
        }
        _pages.Add(new GlyphPage(world));
        return (_pages[^1], _pages[^1].Reserve(width, height)!.Value);
    }
}

/// <summary>A texture page that fills up with letters as they are first needed.</summary>
internal sealed class GlyphPage(World world)
{
    private const int Size = 1023;

    private readonly PagePacker _packer = new(Size, Size);
    private Texture? _texture;

    public Pixels Pixels { get; } = new(Size, Size, isWhite: true);

    /// <summary>None without a window.</summary>
    public Texture? Texture => _texture ??= world.Renderer == null ? null : new Texture(Pixels);

    public PixelArea? Reserve(int width, int height) =>
        _packer.Place(width, height) is var (x, y) ? new PixelArea(Pixels, x, y, width, height) : null;

    /// <summary>Brings a freshly painted area to the graphics card.</summary>
    public void Update(PixelArea area)
    {
        if (_texture == null)
            return;
        var part = new Pixels(area.Width, area.Height, isWhite: true);
        for (var y = 0; y < area.Height; y++)
            area.Row(y).CopyTo(part.Data.AsSpan(y * area.Width));
        _texture.Update(area.X, area.Y, part);
    }

    public void Release()
    {
        _texture?.Dispose();
        _texture = null;
    }
}

/// <summary>One layer of a letter on a page, with its place seen from the pen for a font size of 1, y down.</summary>
internal sealed record GlyphPicture(GlyphPage? Page, RectangleF Region, Vector2 Corner, Vector2 Size)
{
    public static readonly GlyphPicture Empty = new(null, default, default, default);
}
