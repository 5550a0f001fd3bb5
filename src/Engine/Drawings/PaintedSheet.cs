using System.Drawing;

namespace Engine;

/// <summary>Texture pages in memory and where each sprite lies on them.</summary>
internal sealed record PaintedSheet(IReadOnlyList<Pixels> Pages, IReadOnlyList<SpritePlace> Places);

internal readonly record struct SpritePlace(Sprite Sprite, int Page, RectangleF Region);
