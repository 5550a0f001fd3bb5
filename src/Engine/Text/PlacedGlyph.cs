namespace Engine;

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
