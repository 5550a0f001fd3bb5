using System.Drawing;

namespace Engine;

/// <summary>Texture pages in memory and where each sprite lies on them.</summary>
internal sealed record PaintedSheet(IReadOnlyList<Pixels> Pages, IReadOnlyList<SpritePlace> Places)
{
    /// <summary>What a game without a window gets.</summary>
    public static readonly PaintedSheet Unseen = new([], []);
}

internal readonly record struct SpritePlace(Sprite Sprite, int Page, RectangleF Region);
