namespace Engine;

/// <summary>The glyph of some face that shows a sign.</summary>
internal readonly record struct FontGlyph(FontFace Face, int Number, float Advance);
