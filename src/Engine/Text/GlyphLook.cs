namespace Engine;

/// <summary>How letters are dressed, in parts of the font size.</summary>
/// <param name="Outline">Width of the line around them.</param>
/// <param name="Drop">How far the outline is repeated below, as if the letters were thick.</param>
/// <param name="Lip">Width of the darker rim at their lower right.</param>
public readonly record struct GlyphLook(float Outline = 0, float Drop = 0, float Lip = 0);
