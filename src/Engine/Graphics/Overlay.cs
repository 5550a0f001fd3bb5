using System.Numerics;

namespace Engine;

/// <summary>Draws over the finished picture, in pixels of the window from the upper left corner.</summary>
public sealed class Overlay
{
    private readonly DrawList _list;
    private readonly List<TextLayout> _labels = [];
    private World? _world;
    private int _labelCount;

    internal Overlay(DrawList list) => _list = list;

    /// <summary>A rectangle of one colour.</summary>
    public void Rectangle(float left, float top, float width, float height, Color color) =>
        _list.Add(Area(left, top, width, height), Matrix3x2.Identity, color);

    /// <summary>A picture stretched over a rectangle.</summary>
    public void Rectangle(float left, float top, float width, float height, Sprite sprite, Color color) =>
        _list.Add(sprite, Area(left, top, width, height), Matrix3x2.Identity, color);

    /// <summary>Bold text in the upper left of a rectangle.</summary>
    public void Label(float left, float top, float width, float height, string text, float size, Color color)
    {
        if (_labelCount == _labels.Count)
            _labels.Add(new TextLayout(_world!.Fonts.Text(FontWeight.Bold)));
        var label = _labels[_labelCount++];
        // Letters are painted for drawing units, so they stay sharp only at that scale.
        var scale = _world!.Screen.PixelsPerUnit;
        var area = Area(left, top, width, height);
        label.Area = new Bounds(area.Min / scale, area.Max / scale);
        (label.Text, label.Size, label.Color) = (text, size / scale, color);
        foreach (ref readonly var quad in label.Quads)
        {
            if (quad.Texture is { } texture)
                _list.Add(texture, quad.Region, quad.Area, Matrix3x2.CreateScale(scale), quad.Color);
        }
    }

    internal void Begin(World world) => (_world, _labelCount) = (world, 0);

    private Bounds Area(float left, float top, float width, float height) =>
        new(left, _world!.Screen.Size.Y - top - height, width, height);
}

/// <summary>A component that writes over the finished picture, as counters for developers do.</summary>
public interface IOverlay
{
    void Draw(Overlay overlay);
}
