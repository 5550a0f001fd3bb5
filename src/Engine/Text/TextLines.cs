using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Breaks a text into lines of placed glyphs. Its lists are used again for each text.</summary>
internal sealed class TextLines
{
    public record struct Line(int Start, int End, float Width, float Size);

    private readonly TextMarkup _markup = new();
    private readonly List<PlacedGlyph> _glyphs = [];
    private readonly List<Line> _lines = [];
    private float _pen;
    private int _lineStart;
    private int _breakAt;

    public ReadOnlySpan<PlacedGlyph> Glyphs => CollectionsMarshal.AsSpan(_glyphs);

    public ReadOnlySpan<Line> Lines => CollectionsMarshal.AsSpan(_lines);

    /// <summary>Signs without markup, line breaks included.</summary>
    public int Length { get; private set; }

    /// <summary>The font size that they were broken with.</summary>
    public float Size { get; private set; }

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>A word was too long for the width and had to be cut.</summary>
    public bool HasCutWord { get; private set; }

    public void Break(string text, Font font, float size, float width, bool isLiteral)
    {
        _glyphs.Clear();
        _lines.Clear();
        Size = size;
        (Length, Width, Height, HasCutWord, _pen, _lineStart, _breakAt) = (0, 0, 0, false, 0, 0, 0);
        _markup.Start(text, isLiteral, size);
        while (_markup.MoveNext())
        {
            var sign = _markup.Sign.Value;
            if (font.HasOnlyCapitals && IsTimesSign(sign))
                sign = '×';
            if (sign == '\n')
                EndLine(_glyphs.Count, size);
            else
                Place(sign, font.Find(sign), width);
            Length++;
        }
        EndLine(_glyphs.Count, size);
    }

    /// <summary>"x2" and "2x" would look clumsy with a capital X.</summary>
    private bool IsTimesSign(int sign) =>
        sign is 'x' or 'X' && (char.IsAsciiDigit(_markup.Next) || _glyphs.Count > _lineStart && _glyphs[^1].Sign is >= '0' and <= '9');

    private void Place(int sign, FontGlyph glyph, float width)
    {
        var placed = new PlacedGlyph { Sign = sign, Glyph = glyph, Size = _markup.Size, Color = _markup.Tint, Character = Length };
        if (_glyphs.Count > _lineStart)
        {
            var last = _glyphs[^1];
            if (last.Glyph.Face == glyph.Face)
                _pen += glyph.Face.Kerning(last.Sign, sign) * placed.Size;
            if (LineBreaks.IsAllowed(last.Sign, sign))
                _breakAt = _glyphs.Count;
        }
        placed.X = _pen;
        if (placed.End > width && !placed.IsSpace && _glyphs.Count > _lineStart)
        {
            HasCutWord |= _breakAt == _lineStart;
            EndLine(_breakAt == _lineStart ? _glyphs.Count : _breakAt, placed.Size);
            placed.X = _pen;
        }
        _glyphs.Add(placed);
        _pen = placed.End;
    }

    /// <summary>What follows the end moves to the start of the next line.</summary>
    private void EndLine(int end, float emptySize)
    {
        var line = new Line(_lineStart, end, 0, _lineStart == end ? emptySize : 0);
        for (var i = _lineStart; i < end; i++)
        {
            line.Size = Math.Max(line.Size, _glyphs[i].Size);
            if (!_glyphs[i].IsSpace)
                line.Width = _glyphs[i].End;
        }
        _lines.Add(line);
        Width = Math.Max(Width, line.Width);
        Height += line.Size * Font.LineHeight;

        var shift = end < _glyphs.Count ? _glyphs[end].X : _pen;
        foreach (ref var glyph in CollectionsMarshal.AsSpan(_glyphs)[end..])
            glyph.X -= shift;
        _pen -= shift;
        _lineStart = _breakAt = end;
    }
}

/// <summary>A sign of a text with its place: x from the start of its line, which is kept apart.</summary>
internal struct PlacedGlyph
{
    public int Sign;
    public FontGlyph Glyph;
    public float X;
    public float Size;
    public Color? Color;

    /// <summary>Its number in the text without markup.</summary>
    public int Character;

    public readonly float End => X + Glyph.Advance * Size;

    public readonly bool IsSpace => Sign is ' ' or '\u200B';
}

/// <summary>Where a line of text may end: after spaces and hyphens, and between most signs of Chinese and Japanese.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "、。，．・：；？！゛゜ヽヾゝゞ々ー）］｝」』】〉》〕…‥ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ";
    private const string NeverLast = "（［｛「『【〈《〔";
    private const char UnbreakableSpace = '\u00A0';

    public static bool IsAllowed(int before, int after)
    {
        if (before == UnbreakableSpace || after == UnbreakableSpace)
            return false;
        if (before is ' ' or '-' or '\u200B')
            return after is not (' ' or '-');
        if (after is < char.MaxValue and var next && NeverFirst.Contains((char)next) || before is < char.MaxValue and var last && NeverLast.Contains((char)last))
            return false;
        return IsIdeograph(before) || IsIdeograph(after);
    }

    private static bool IsIdeograph(int sign) => sign is >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFF0 or >= 0x20000 and < 0x40000;
}
