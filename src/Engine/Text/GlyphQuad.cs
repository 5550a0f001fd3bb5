using System.Drawing;

namespace Engine;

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
