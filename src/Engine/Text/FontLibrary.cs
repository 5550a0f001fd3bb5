using SkiaSharp;

namespace Engine;

/// <summary>The fonts of a running game and the pictures of their letters.</summary>
public sealed class FontLibrary : IDisposable
{
    private readonly World _world;
    private readonly Dictionary<FontWeight, Font> _text = [];
    private readonly Dictionary<(string Family, int Weight), FontFace> _system = [];

    internal FontLibrary(World world)
    {
        _world = world;
        Glyphs = new GlyphAtlas(world);
    }

    internal GlyphAtlas Glyphs { get; }

    /// <summary>Rises when a font changes, so that texts arrange themselves again.</summary>
    internal int Version { get; set; } = 1;

    /// <summary>Pixels for a unit of font size.</summary>
    internal float Scale => _world.Screen.PixelsPerUnit;

    /// <summary>The face for text: Latin, Greek and Cyrillic.</summary>
    public Font Text(FontWeight weight = FontWeight.Regular)
    {
        if (!_text.TryGetValue(weight, out var font))
            _text[weight] = font = new Font(this, $"Inter {weight}", new OutlineFace(InterFiles.Load(weight)), weight);
        return font;
    }

    /// <summary>The system's font for a language, found by a sign that it writes.</summary>
    /// <param name="language">Such as "ja", "ko" or "zh-Hans".</param>
    public Font System(string name, string language, char sign, FontWeight weight = FontWeight.Regular) =>
        new(this, name, FaceOf(SKFontManager.Default.MatchCharacter(null, Style(weight), [language], sign)), weight);

    /// <summary>
    /// A display face from a table of strokes in the game's content, such as "ui/glyphs.json". The bold text face has what it lacks.
    /// </summary>
    public Font Display(string name, string table)
    {
        var face = new StrokeFace(_world.Drawings.ReadText(table));
        return new Font(this, name, face, FontWeight.Bold, face.Look) { Fallbacks = [Text(FontWeight.Bold)] };
    }

    public void Dispose() => Glyphs.Release();

    /// <summary>What stands for a sign that no chosen font has: any font of the system, else an empty box.</summary>
    internal FontGlyph FindInSystem(int sign, FontWeight weight) =>
        FaceOf(SKFontManager.Default.MatchCharacter(null, Style(weight), null, sign))?.Find(sign) ?? Text().Missing;

    private FontFace? FaceOf(SKTypeface? typeface)
    {
        if (typeface == null)
            return null;
        var key = (typeface.FamilyName, typeface.FontWeight);
        if (!_system.TryGetValue(key, out var face))
            _system[key] = face = new OutlineFace(typeface);
        return face;
    }

    private static SKFontStyle Style(FontWeight weight) => new((int)weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
}
