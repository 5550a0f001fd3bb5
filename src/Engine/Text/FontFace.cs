using SkiaSharp;

namespace Engine;

/// <summary>The shapes of a set of signs. All measures are for a font size of 1.</summary>
internal abstract class FontFace
{
    /// <summary>The glyph that shows a sign, if there is one.</summary>
    public FontGlyph? Find(int sign) => NumberOf(sign) is { } number ? this[number] : null;

    public FontGlyph this[int number] => new(this, number, Advance(number));

    protected abstract int? NumberOf(int sign);

    /// <summary>How far the pen moves on.</summary>
    protected abstract float Advance(int glyph);

    /// <summary>What is added between two neighbouring signs, both of this face.</summary>
    public abstract float Kerning(int left, int right);

    /// <summary>The filled shape, y down, the pen at (0, 0) on the line.</summary>
    public abstract SKPath Shape(int glyph);
}

/// <summary>The glyph of some face that shows a sign.</summary>
internal readonly record struct FontGlyph(FontFace Face, int Number, float Advance);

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

    protected override int? NumberOf(int sign) => _font.GetGlyph(sign) is var glyph and not 0 ? glyph : null;

    protected override float Advance(int glyph)
    {
        _one[0] = (ushort)glyph;
        return _font.GetGlyphWidths(_one)[0] / Precision;
    }

    public override SKPath Shape(int glyph)
    {
        var shape = _font.GetGlyphPath((ushort)glyph) ?? new SKPath();
        shape.Transform(SKMatrix.CreateScale(1 / Precision, 1 / Precision));
        return shape;
    }
}
