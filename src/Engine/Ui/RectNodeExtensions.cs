using System.Numerics;

namespace Engine;

/// <summary>Places rectangles in trees written as one expression: <c>new RectNode("Close") { … }.Sized(90, 90).Pinned(Anchor.TopRight, -20, -20)</c>.</summary>
public static class RectNodeExtensions
{
    public static T Sized<T>(this T node, float width, float height) where T : RectNode
    {
        node.Size = new Vector2(width, height);
        return node;
    }

    /// <summary>Lays a point of the rectangle on the same point of the parent, moved by so much.</summary>
    public static T Pinned<T>(this T node, Vector2 point, float x = 0, float y = 0) where T : RectNode
    {
        node.AnchorMin = node.AnchorMax = node.Pivot = point;
        node.AnchoredPosition = new Vector2(x, y);
        return node;
    }

    /// <summary>Covers the parent up to these margins.</summary>
    public static T Filling<T>(this T node, float left = 0, float top = 0, float right = 0, float bottom = 0) where T : RectNode =>
        node.Spanning(Vector2.Zero, Vector2.One, left, top, right, bottom);

    /// <summary>As wide as the parent, along its upper edge.</summary>
    public static T AlongTop<T>(this T node, float height, float margin = 0) where T : RectNode =>
        node.Spanning(Anchor.TopLeft, Anchor.TopRight, margin, 0, margin, -height);

    /// <summary>As wide as the parent, along its lower edge.</summary>
    public static T AlongBottom<T>(this T node, float height, float margin = 0) where T : RectNode =>
        node.Spanning(Anchor.BottomLeft, Anchor.BottomRight, margin, -height, margin, 0);

    /// <summary>Covers the part of the parent between two of its points, up to these margins.</summary>
    public static T Spanning<T>(this T node, Vector2 from, Vector2 to, float left = 0, float top = 0, float right = 0, float bottom = 0)
        where T : RectNode
    {
        node.AnchorMin = from;
        node.AnchorMax = to;
        node.OffsetMin = new Vector2(left, bottom);
        node.OffsetMax = new Vector2(-right, -top);
        return node;
    }

    /// <summary>Covers the picture of the camera that it hangs on, for a canvas.</summary>
    public static T Covering<T>(this T node, Screen screen) where T : RectNode
    {
        node.Size = screen.PictureUnits;
        node.LocalScale = new Vector2(Screen.Unit);
        node.LocalPosition = new Vector2(0, screen.ZeroRow - screen.PictureUnits.Y / 2) * Screen.Unit;
        return node;
    }

    public static T Pivoted<T>(this T node, Vector2 pivot) where T : RectNode
    {
        node.Pivot = pivot;
        return node;
    }
}
