using System.Numerics;

namespace Engine;

/// <summary>Shows a sprite at its node.</summary>
public sealed class SpriteView : Component, IDrawable
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    public int Order { get; set; }

    public bool FlipY { get; set; }

    /// <summary>The drawn size in world units, apart from the node's scale; none for the sprite's own. Its borders keep their width.</summary>
    public Vector2? Size { get; set; }

    public MaskMode Mask { get; set; }

    /// <summary>May be shared with other views; give a copy to change this one alone.</summary>
    public Material? Material { get; set; }

    /// <summary>The upright rectangle of the world around what is shown.</summary>
    public Bounds Bounds => Sprite == null ? new Bounds(Node.Position, Node.Position) : Area(Sprite).Transform(Place);

    private Matrix3x2 Place
    {
        get
        {
            var place = Node.ToWorld;
            var y = FlipY ? -Screen.Unit : Screen.Unit;
            return new Matrix3x2(place.M11 * Screen.Unit, place.M12 * Screen.Unit, place.M21 * y, place.M22 * y, place.M31, place.M32);
        }
    }

    public void Draw(DrawList list)
    {
        if (Sprite == null)
            return;
        list.Mask = Mask;
        if (Size == null)
            list.Add(Sprite, Place, Color, Material);
        else
            list.Add(Sprite, Area(Sprite), Place, Color, Material);
        list.Mask = MaskMode.Ignore;
    }

    private Bounds Area(Sprite sprite)
    {
        var size = Size / Screen.Unit ?? sprite.Size;
        var pivot = sprite.Pivot / Vector2.Max(sprite.Size, Vector2.One) * size;
        return new Bounds(-pivot.X, pivot.Y - size.Y, size.X, size.Y);
    }
}
