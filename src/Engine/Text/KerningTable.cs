/*
 * Measures kerning by shaping signs with HarfBuzz, as a pair and alone, and taking the difference.
 * Between keeps each result and calls Width only for a pair it has not met. The calls to Width
 * share one buffer, so they must not overlap.
 */
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>The distances that a font file notes for pairs of letters.</summary>
internal sealed class KerningTable
{
    private const int Precision = 1000;
    private const int FirstIdeograph = 0x2E80;

    /// <summary>
    /// Ligatures and other substitutions are off so that a pair stays two plain glyphs; otherwise
    /// their changed widths would count as kerning.
    /// </summary>
    private static readonly Feature[] OnlyKerning =
        [Feature.Parse("kern"), Feature.Parse("-liga"), Feature.Parse("-clig"), Feature.Parse("-calt"), Feature.Parse("-ccmp")];

    private readonly HarfBuzzSharp.Font _font;
    private readonly Buffer _pair = new();
    private readonly Dictionary<(int, int), float> _known = [];

    public KerningTable(SKTypeface typeface)
    {
        _font = new HarfBuzzSharp.Font(new Face((_, tag) => Table(typeface, tag)));
        _font.SetScale(Precision, Precision);
        _font.SetFunctionsOpenType();
    }

    public float Between(int left, int right)
    {
        if (left >= FirstIdeograph || right >= FirstIdeograph)
            return 0;
        // A pair 1.25 wide, of signs 0.7 and 0.6 wide, gives -0.05: the second moves closer.
        if (!_known.TryGetValue((left, right), out var width))
            _known[(left, right)] = width = Width(left, right) - Width(left) - Width(right);
        return width;
    }

    private float Width(params ReadOnlySpan<int> signs)
    {
        _pair.ClearContents();
        _pair.AddCodepoints(signs);
        _pair.GuessSegmentProperties();
        _font.Shape(_pair, OnlyKerning);
        return _pair.GetGlyphPositionSpan().ToArray().Sum(glyph => glyph.XAdvance) / (float)Precision;
    }

    private static Blob? Table(SKTypeface typeface, uint tag)
    {
        if (!typeface.TryGetTableData(tag, out var data))
            return null;
        unsafe
        {
            // The array is pinned only inside this block, so the blob needs its own copy.
            fixed (byte* start = data)
                return new Blob((nint)start, data.Length, MemoryMode.Duplicate);
        }
    }
}
