/*
 * Measures and draws glyphs with an unhinted Skia font of size 1000, then divides by 1000 for the
 * size of 1 that FontFace promises, so an advance of 640 becomes 0.64.
 */
using SkiaSharp;

namespace Engine;

/// <summary>A face from a font file or from the system.</summary>
internal sealed class OutlineFace : FontFace
{
    private const float Precision = 1000;

    private readonly SKFont _font;
    private readonly ushort[] _one = new ushort[1];

    private readonly KerningTable _kerning;

    public OutlineFace(SKTypeface typeface)
    {
        _font = new SKFont(typeface, Precision) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
        _kerning = new KerningTable(typeface);
    }

    public override float Kerning(int left, int right) => _kerning.Between(left, right);

    /// <summary>
    /// Glyph 0 is the font's mark for a missing sign; as null it makes Find return nothing.
    /// </summary>
    protected override int? NumberOf(int sign) => _font.GetGlyph(sign) is var glyph and not 0 ? glyph : null;

    protected override float Advance(int glyph)
    {
        _one[0] = (ushort)glyph;
        return _font.GetGlyphWidths(_one)[0] / Precision;
    }

    public override SKPath Shape(int glyph)
    {
        // A glyph without a path gets an empty one, for which GlyphAtlas paints nothing.
        var shape = _font.GetGlyphPath((ushort)glyph) ?? new SKPath();
        shape.Transform(SKMatrix.CreateScale(1 / Precision, 1 / Precision));
        return shape;
    }
}
