using System.Numerics;

namespace Engine;

/// <summary>Something that a canvas shows in a rectangle.</summary>
public abstract class Graphic : UiComponent, IDrawable
{
    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>Whether the pointer is caught by it; it also catches where it is transparent.</summary>
    public bool IsRayCastTarget { get; set; } = true;

    /// <summary>There the pointer reaches what lies behind all the same.</summary>
    public RectNode? Gap { get; set; }

    public Material? Material { get; set; }

    int IDrawable.Order => 0;

    public void Draw(DrawList list)
    {
        var color = Color.Fade(CanvasGroup.AlphaOf(Node));
        if (color.A > 0)
            Draw(list, Rect.LocalBounds, Node.ToWorld, color);
    }

    protected abstract void Draw(DrawList list, Bounds area, in Matrix3x2 place, Color color);
}
