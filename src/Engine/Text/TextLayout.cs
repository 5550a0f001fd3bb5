using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>
/// A text arranged in an area. Its quads are worked out when they are asked for and something has changed;
/// a text that stays as it is costs nothing.
/// </summary>
public sealed class TextLayout(Font font)
{
    /// <summary>The rim of white letters; a colour also gets deeper there.</summary>
    private static readonly Color LipShade = Color.Hex("D3C6E4");

    /// <summary>How the letters of a lively title lean and jump, in degrees and parts of the capitals' height.</summary>
    private static readonly (float Tilt, float Drop)[] Dance =
        [(-1.3f, 0), (1, -0.016f), (-0.6f, 0.01f), (1.5f, -0.006f), (-1.1f, 0.014f), (0.5f, -0.012f), (-1.6f, 0.005f)];

    private readonly TextLines _lines = new();
    private GlyphQuad[] _quads = [];
    private int _count;
    private bool _isArranged;
    private bool _isPainted;
    private int _version;
    private float _scale;

    public string Text { get; set => Rearrange(ref field, value); } = "";

    public Font Font { get; set => Rearrange(ref field, value); } = font;

    /// <summary>The font size in drawing units; capitals are 0.727 of it high. The largest one if it may shrink.</summary>
    public float Size { get; set => Rearrange(ref field, value); } = 36;

    /// <summary>The text shrinks to this size to fit its area; 0 if it keeps its size.</summary>
    public float SmallestSize { get; set => Rearrange(ref field, value); }

    /// <summary>What is too high for the area even at its smallest ends with an ellipsis. For text without markup.</summary>
    public bool Abridges { get; set => Rearrange(ref field, value); }

    /// <summary>Where the text may be; an area without size is a point that it is aligned to.</summary>
    public Bounds Area { get; set => Rearrange(ref field, value); }

    /// <summary>The point of the area that the text keeps to, from (0, 0) at the lower left to (1, 1) at the upper right.</summary>
    public Vector2 Alignment { get; set => Rearrange(ref field, value); } = new(0, 1);

    /// <summary>Long lines go on below, if the area has a width. In the middle they are of like length.</summary>
    public bool Wraps { get; set => Rearrange(ref field, value); } = true;

    /// <summary>Markup is shown as it stands; for text from outside.</summary>
    public bool IsLiteral { get; set => Rearrange(ref field, value); }

    public Color Color { get; set => Repaint(ref field, value); } = Color.White;

    public Color OutlineColor { get; set => Repaint(ref field, value); } = Color.Black;

    /// <summary>Outline and drop; those of the font if none are given.</summary>
    public GlyphLook? Look { get; set => Repaint(ref field, value); }

    /// <summary>Letters lean and jump a little, for titles.</summary>
    public bool Dances { get; set => Repaint(ref field, value); }

    /// <summary>How many signs are shown, for text that is typed.</summary>
    public int VisibleCharacters { get; set => Repaint(ref field, value); } = int.MaxValue;

    /// <summary>The text as it is read, without its markup.</summary>
    public string PlainText => IsLiteral ? Text : TextMarkup.Strip(Text);

    /// <summary>The number of signs without markup.</summary>
    public int Length => Arranged.Length;

    public int LineCount => Arranged.Lines.Length;

    /// <summary>The font size after shrinking.</summary>
    public float FittedSize => Arranged.Size;

    /// <summary>What the arranged text takes.</summary>
    public Vector2 TextSize => new(Arranged.Width, _lines.Height);

    /// <summary>Back to front.</summary>
    public ReadOnlySpan<GlyphQuad> Quads
    {
        get
        {
            var lines = Arranged;
            if (!_isPainted || _scale != Font.Library.Scale)
                Paint(lines);
            return _quads.AsSpan(0, _count);
        }
    }

    private TextLines Arranged
    {
        get
        {
            if (!_isArranged || _version != Font.Library.Version)
                Arrange();
            return _lines;
        }
    }

    private float LineWidth => Wraps && Area.Width > 0 ? Area.Width : float.PositiveInfinity;

    /// <summary>What the text would take in its full size if its lines could be so wide.</summary>
    public Vector2 Measure(float width = float.PositiveInfinity)
    {
        _isArranged = false;
        Break(Size, width);
        return new Vector2(_lines.Width, _lines.Height);
    }

    private void Arrange()
    {
        Break(Size, LineWidth);
        if (SmallestSize > 0 && !Fits())
            Shrink();
        if (Abridges && !FitsHeight())
            Abridge();
        else if (Wraps && Alignment.X == 0.5f && _lines.Lines.Length > 1 && !_lines.HasCutWord)
            Balance();
        _isArranged = true;
        _isPainted = false;
        _version = Font.Library.Version;
    }

    /// <summary>Finds the largest whole step between the smallest size and the full one.</summary>
    private void Shrink()
    {
        var (fits, tooLarge) = (SmallestSize, Size);
        while (tooLarge - fits > 0.5f)
        {
            var size = (fits + tooLarge) / 2;
            Break(size, LineWidth);
            if (Fits())
                fits = size;
            else
                tooLarge = size;
        }
        Break(fits, LineWidth);
    }

    /// <summary>Narrows lines in the middle as far as they get no higher, so that no single word is left to the last one.</summary>
    private void Balance()
    {
        var (size, height, widest, fits) = (_lines.Size, _lines.Height, _lines.Width, LineWidth);
        for (var step = widest / 4; step > size / 4; step /= 2)
        {
            Break(size, widest - step);
            if (_lines.Height <= height + 0.01f && !_lines.HasCutWord)
                fits = widest -= step;
        }
        Break(size, fits);
    }

    private void Abridge()
    {
        var (fits, tooLong) = (0, Text.Length);
        while (tooLong - fits > 1)
        {
            var length = (fits + tooLong) / 2;
            BreakStart(length);
            (fits, tooLong) = FitsHeight() ? (length, tooLong) : (fits, length);
        }
        BreakStart(fits);
    }

    private void BreakStart(int length)
    {
        var start = Text.AsSpan(0, length > 0 && char.IsHighSurrogate(Text[length - 1]) ? length - 1 : length);
        _lines.Break($"{start.TrimEnd()}…", Font, _lines.Size, LineWidth, IsLiteral);
    }

    private bool Fits() => !_lines.HasCutWord && _lines.Width <= Area.Width + 0.01f && FitsHeight();

    private bool FitsHeight() => _lines.Height <= Area.Height + 0.01f;

    private void Break(float size, float width) => _lines.Break(Text, Font, size, width, IsLiteral);

    private void Paint(TextLines lines)
    {
        _isPainted = true;
        _scale = Font.Library.Scale;
        _count = 0;
        var look = Look ?? Font.Look;
        if (look.Outline > 0)
            Paint(lines, GlyphLayer.Outline, look);
        if (look.Lip > 0)
            Paint(lines, GlyphLayer.Lip, look);
        Paint(lines, GlyphLayer.Front, look);
    }

    private void Paint(TextLines lines, GlyphLayer layer, GlyphLook look)
    {
        var height = lines.Height;
        var top = Area.Bottom + (Area.Height - height) * Alignment.Y + height;
        var dancer = 0;
        foreach (var line in lines.Lines)
        {
            var start = new Vector2(Area.Left + (Area.Width - line.Width) * Alignment.X, top - line.Size * Font.Ascent);
            foreach (ref readonly var glyph in lines.Glyphs[line.Start..line.End])
            {
                if (glyph.Character >= VisibleCharacters || glyph.IsSpace)
                    continue;
                Add(glyph, start, layer, look, Dances ? Dance[dancer++ % Dance.Length] : default);
            }
            top -= line.Size * Font.LineHeight;
        }
    }

    private void Add(in PlacedGlyph glyph, Vector2 start, GlyphLayer layer, GlyphLook look, (float Tilt, float Drop) step)
    {
        var picture = Font.Library.Glyphs.Get(glyph.Glyph, layer, look, step.Tilt, glyph.Size * _scale);
        if (picture.Page == null)
            return;
        if (_count == _quads.Length)
            Array.Resize(ref _quads, Math.Max(16, _count * 2));
        var corner = start + new Vector2(glyph.X, -step.Drop * Font.CapitalHeight * glyph.Size) + new Vector2(picture.Corner.X, -picture.Corner.Y) * glyph.Size;
        var size = picture.Size * glyph.Size;
        _quads[_count++] = new GlyphQuad(picture, new Bounds(corner.X, corner.Y - size.Y, size.X, size.Y), ColorOf(glyph, layer));
    }

    private Color ColorOf(in PlacedGlyph glyph, GlyphLayer layer)
    {
        // Markup changes the hue, never how far the whole text has faded.
        var front = glyph.Color is { } own ? own.Fade(Color.A) : Color;
        return layer switch
        {
            GlyphLayer.Outline => OutlineColor.Fade(front.A),
            GlyphLayer.Lip => (front * front * LipShade).WithAlpha(front.A),
            _ => front,
        };
    }

    private void Rearrange<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _isArranged = false;
    }

    private void Repaint<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _isPainted = false;
    }
}

/// <summary>A piece of a text as it is drawn: a part of a texture, stretched over an area, in a colour.</summary>
public readonly record struct GlyphQuad
{
    internal GlyphQuad(GlyphPicture picture, Bounds area, Color color) => (Picture, Area, Color) = (picture, area, color);

    internal GlyphPicture Picture { get; }

    /// <summary>None without a window.</summary>
    public Texture? Texture => Picture.Page?.Texture;

    /// <summary>In texture pixels.</summary>
    public RectangleF Region => Picture.Region;

    /// <summary>In the space of the text's own area, y up.</summary>
    public Bounds Area { get; }

    public Color Color { get; }
}
