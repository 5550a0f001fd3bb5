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
