namespace Engine;

/// <summary>Letters are put together from pictures that are coloured apart, back to front.</summary>
internal enum GlyphLayer
{
    Outline,
    Lip,
    Front,
}
