using System.Numerics;

namespace Zorvel.Framework.Ui;

/// <summary>Scrolls to what is to be seen.</summary>
public static class ScrollViewFocusFunctions
{
    /// <summary>Brings an item into the middle, as far as the view scrolls.</summary>
    public static void FocusOnItem(this ScrollView scrollView, RectNode item) =>
        scrollView.NormalizedPosition = scrollView.CalculateFocusedScrollPosition(item, 0.5f);

    /// <summary>The scroll position at which an item lies at a part of the viewport, from 0 to 1. A direction that does not scroll keeps its position.</summary>
    public static Vector2 CalculateFocusedScrollPosition(this ScrollView scrollView, RectNode item, float alignment)
    {
        var content = scrollView.Content;
        var scale = content.LocalScale;
        var focus = (content.FromWorld(item.PointToWorld(item.LocalBounds.Center)) + content.Size * content.Pivot) * scale;
        var room = scrollView.Viewport.Size;
        var surplus = content.Size * scale - room;
        var position = scrollView.NormalizedPosition;
        if (scrollView.Horizontal && surplus.X > 0)
            position.X = Math.Clamp((focus.X - room.X * alignment) / surplus.X, 0, 1);
        if (scrollView.Vertical && surplus.Y > 0)
            position.Y = Math.Clamp((focus.Y - room.Y * alignment) / surplus.Y, 0, 1);
        return position;
    }
}
