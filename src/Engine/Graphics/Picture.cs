using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>A part of a texture, in parts of its size, y down.</summary>
internal readonly struct Picture
{
    public Picture(Texture texture, RectangleF region)
    {
        Texture = texture;
        var pixel = new Vector2(1f / texture.Width, 1f / texture.Height);
        Min = new Vector2(region.X, region.Y) * pixel;
        Max = new Vector2(region.Right, region.Bottom) * pixel;
    }

    private Picture(Texture texture, Vector2 min, Vector2 max) => (Texture, Min, Max) = (texture, min, max);

    public Texture Texture { get; }
    public Vector2 Min { get; }
    public Vector2 Max { get; }

    /// <summary>A piece of this picture, in parts of it from 0 to 1, y down.</summary>
    public Picture Cut(Vector2 from, Vector2 to) => new(Texture, At(from), At(to));

    public Vector2 At(Vector2 part) => Min + (Max - Min) * part;
}
