using System.Numerics;

namespace Engine;

/// <summary>Shows a sprite in its rectangle. Sprites with a slice keep their borders; a fill shows only a part.</summary>
public sealed class Image : Graphic, IMeasured
{
    private Sprite? _sprite;
    private float _fill = 1;
    private float _borderScale = 1;

    /// <summary>Without one, the image only catches the pointer.</summary>
    public Sprite? Sprite
    {
        get => _sprite;
        set => Change(ref _sprite, value);
    }

    /// <summary>How large the borders of a sliced sprite are drawn.</summary>
    public float BorderScale
    {
        get => _borderScale;
        set => Change(ref _borderScale, value);
    }

    /// <summary>Keeps the sprite's shape and centres it.</summary>
    public bool KeepsRatio { get; set; }

    /// <summary>How much of the sprite is shown, from 0 to 1.</summary>
    public float Fill
    {
        get => _fill;
        set => _fill = Math.Clamp(value, 0, 1);
    }

    public FillFrom FillFrom { get; set; }

    float IMeasured.PreferredSize(int axis)
    {
        if (_sprite == null)
            return 0;
        if (!IsSliced)
            return _sprite.Size[axis];
        var slice = _sprite.Slice;
        return _borderScale * (axis == 0 ? slice.Left + slice.Right : slice.Top + slice.Bottom);
    }

    private bool IsSliced => _sprite != null && _sprite.Slice != default;

    protected override void Draw(DrawList list, Bounds area, in Matrix3x2 place, Color color)
    {
        if (_sprite != null)
            Draw(list, _sprite, color, Material);
    }

    internal void Draw(DrawList list, Sprite sprite, Color color, Material? material)
    {
        var place = Node.ToWorld;
        var area = KeepsRatio ? Fit(sprite.Size, Rect.LocalBounds) : Rect.LocalBounds;
        if (_fill < 1 && IsSliced && FillFrom is FillFrom.Left or FillFrom.Right)
            DrawCut(list, sprite, area, place, color, material);
        else if (_fill < 1)
            list.AddFilled(sprite, area, new Fill(_fill, FillFrom), place, color, material);
        else
            DrawWhole(list, sprite, area, place, color, material);
    }

    private void DrawWhole(DrawList list, Sprite sprite, Bounds area, in Matrix3x2 place, Color color, Material? material)
    {
        if (IsSliced && _borderScale != 1)
            list.Add(sprite, new Bounds(area.Min / _borderScale, area.Max / _borderScale), Matrix3x2.CreateScale(_borderScale) * place, color, material);
        else
            list.Add(sprite, area, place, color, material);
    }

    /// <summary>Cuts a piece off a frame whose borders keep their width.</summary>
    private void DrawCut(DrawList list, Sprite sprite, Bounds area, in Matrix3x2 place, Color color, Material? material)
    {
        var outer = list.Clip;
        var left = FillFrom == FillFrom.Left ? area.Left : area.Right - area.Width * _fill;
        var part = new Bounds(left, area.Bottom, area.Width * _fill, area.Height).Transform(place);
        list.Clip = outer?.Intersect(part) ?? part;
        DrawWhole(list, sprite, area, place, color, material);
        list.Clip = outer;
    }

    private static Bounds Fit(Vector2 size, Bounds area)
    {
        var scale = Math.Min(area.Width / size.X, area.Height / size.Y);
        return Bounds.Around(area.Center, size * scale);
    }
}
