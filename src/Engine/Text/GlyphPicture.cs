using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>One layer of a letter on a page, with its place seen from the pen for a font size of 1, y down.</summary>
internal sealed record GlyphPicture(GlyphPage? Page, RectangleF Region, Vector2 Corner, Vector2 Size)
{
    public static readonly GlyphPicture Empty = new(null, default, default, default);
}
