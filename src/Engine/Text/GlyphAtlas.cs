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
