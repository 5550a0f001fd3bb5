namespace Engine;

/// <summary>A face for text with others that stand in for the signs it lacks. Made by the game's <see cref="FontLibrary"/>.</summary>
public sealed class Font
{
    /// <summary>Height of capitals in parts of the font size; the same in the text face and the display face.</summary>
    public const float CapitalHeight = 0.727f;

    /// <summary>From the top of a line to the letters' foot, in parts of the font size.</summary>
    public const float Ascent = 0.97f;

    public const float LineHeight = 1.21f;

    private readonly FontLibrary _library;
    private readonly FontFace? _face;
    private readonly Dictionary<int, FontGlyph> _found = [];
    private IReadOnlyList<Font> _fallbacks = [];
    private int _version;

    internal Font(FontLibrary library, string name, FontFace? face, FontWeight weight, GlyphLook look = default) =>
        (_library, Name, _face, Weight, Look) = (library, name, face, weight, look);

    public string Name { get; }

    public FontWeight Weight { get; }

    /// <summary>How text in this font looks unless it says otherwise.</summary>
    public GlyphLook Look { get; }

    /// <summary>Asked in their order for what this font lacks; after them the system's fonts. Texts follow a change.</summary>
    public IReadOnlyList<Font> Fallbacks
    {
        get => _fallbacks;
        set
        {
            _fallbacks = value;
            _library.Version++;
        }
    }

    internal bool HasOnlyCapitals => _face is StrokeFace;

    internal FontLibrary Library => _library;

    /// <summary>The empty box.</summary>
    internal FontGlyph Missing => _face![0];

    internal FontGlyph Find(int sign)
    {
        if (_version != _library.Version)
        {
            _found.Clear();
            _version = _library.Version;
        }
        if (!_found.TryGetValue(sign, out var glyph))
            _found[sign] = glyph = Search(sign);
        return glyph;
    }

    private FontGlyph Search(int sign) =>
        Own(sign) ?? Fallbacks.Select(font => font.Own(sign)).FirstOrDefault(glyph => glyph != null) ?? _library.FindInSystem(sign, Weight);

    private FontGlyph? Own(int sign) => _face?.Find(sign);
}

/// <summary>How letters are dressed, in parts of the font size.</summary>
/// <param name="Outline">Width of the line around them.</param>
/// <param name="Drop">How far the outline is repeated below, as if the letters were thick.</param>
/// <param name="Lip">Width of the darker rim at their lower right.</param>
public readonly record struct GlyphLook(float Outline = 0, float Drop = 0, float Lip = 0);

/// <summary>The weights in which the text face comes.</summary>
public enum FontWeight
{
    Thin = 100,
    Light = 300,
    Regular = 400,
    Medium = 500,
    SemiBold = 600,
    Bold = 700,
}
