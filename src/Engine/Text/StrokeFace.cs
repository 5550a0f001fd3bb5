/*
 * Builds letters from a JSON table whose measures Unit turns into parts of the font size. NumberOf
 * turns a sign into its capital, and that letter is the glyph number that Advance and Shape look
 * up. Shape draws a letter once and hands out copies, while Kerning finds pairs by their root
 * letters.
 */
using Newtonsoft.Json.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>A display face of capitals and figures made from thick round strokes, on a height of 100 from their top to the line.</summary>
internal sealed class StrokeFace : FontFace
{
    /// <summary>The capitals are as high as those of the text face at the same font size.</summary>
    private const float Unit = Font.CapitalHeight / 100;

    private readonly record struct Glyph(float Width, JArray Strokes, char Root);

    private readonly Dictionary<char, Glyph> _glyphs = [];
    private readonly Dictionary<(char, char), float> _kerning = [];
    private readonly Dictionary<int, SKPath> _shapes = [];
    private readonly float _gap;
    private readonly float _space;

    public StrokeFace(string json)
    {
        var face = JObject.Parse(json);
        _gap = (float)face["gap"]!;
        _space = (float)face["space"]!;
        Look = new GlyphLook((float)face["outline"]! * Unit, (float)face["drop"]! * Unit, (float)face["lip"]! * Unit);
        var roots = (JObject)face["root"]!;
        foreach (var (sign, glyph) in (JObject)face["glyphs"]!)
            _glyphs[sign[0]] = new Glyph((float)glyph!["w"]!, (JArray)glyph["s"]!, ((string?)roots[sign] ?? sign)[0]);
        foreach (var (pair, width) in (JObject)face["kern"]!)
            _kerning[(pair[0], pair[1])] = (float)width!;
    }

    /// <summary>The dress that belongs to the face.</summary>
    public GlyphLook Look { get; }

    protected override int? NumberOf(int sign)
    {
        // The cast below keeps only 16 bits, so without this 0x10041 would pass for 'A'.
        if (sign > char.MaxValue)
            return null;
        var letter = char.ToUpperInvariant((char)sign);
        return IsSpace(letter) || _glyphs.ContainsKey(letter) ? letter : null;
    }

    /// <summary>
    /// With a width of 60 and a gap of 8 the pen moves 68 units; Draw shifts the strokes by 4,
    /// which leaves the other 4 after them.
    /// </summary>
    protected override float Advance(int glyph) => (IsSpace((char)glyph) ? _space : _glyphs[(char)glyph].Width + _gap) * Unit;

    public override float Kerning(int left, int right) =>
        _kerning.GetValueOrDefault((RootOf(left), RootOf(right))) * Unit;

    public override SKPath Shape(int glyph)
    {
        if (!_shapes.TryGetValue(glyph, out var shape))
            _shapes[glyph] = shape = Draw(glyph);
        // GlyphAtlas scales and disposes what it gets, which would spoil the kept shape if it were
        // not a copy.
        return new SKPath(shape);
    }

    /// <summary>Accented letters stand beside others like their bare ones.</summary>
    private char RootOf(int sign) => NumberOf(sign) is { } letter && _glyphs.TryGetValue((char)letter, out var glyph) ? glyph.Root : ' ';

    private SKPath Draw(int glyph)
    {
        var shape = new SKPath();
        if (IsSpace((char)glyph))
            return shape;
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        foreach (var stroke in _glyphs[(char)glyph].Strokes)
        {
            pen.StrokeWidth = (float)stroke[0]!;
            using var line = SKPath.ParseSvgPathData((string)stroke[1]!);
            using var ink = pen.GetFillPath(line, 10f);
            // Strokes merge into one outline; otherwise the line that GlyphPainter cuts away for
            // the lip would also run through the letter where they cross.
            shape = shape.Op(ink, SKPathOp.Union);
        }
        // PreConcat makes the move come first, in table units: y 100, the line, becomes 0, and the
        // top at 0 becomes -100, which is then scaled to the capitals' height.
        shape.Transform(SKMatrix.CreateScale(Unit, Unit).PreConcat(SKMatrix.CreateTranslation(_gap / 2, -100)));
        return shape;
    }

    private static bool IsSpace(char letter) => letter is ' ' or '\u00A0';
}
