using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>A named rectangle on a texture page. Its measures are known at once, its picture when the page is ready.</summary>
public sealed class Sprite(string name, Vector2 size, Vector2 pivot, Edges slice = default)
{
    public string Name { get; } = name;

    /// <summary>In drawing units; 100 are one world unit.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>In drawing units from the upper left corner, y down.</summary>
    public Vector2 Pivot { get; } = pivot;

    /// <summary>Borders that keep their width when the sprite is drawn larger, in drawing units.</summary>
    public Edges Slice { get; } = slice;

    /// <summary>The page that holds the picture; none until it is loaded, and always without a window.</summary>
    public Texture? Texture { get; private set; }

    /// <summary>The place on the page, in texture pixels.</summary>
    public RectangleF Region { get; private set; }

    public void Show(Texture? texture, RectangleF region) => (Texture, Region) = (texture, region);

    public void Clear() => Show(null, default);

    public override string ToString() => Name;
}

/// <summary>Widths along the four sides of a rectangle.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom);
