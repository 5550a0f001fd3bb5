/*
 * Starts tweens that change one property of an interface element over some seconds. The methods
 * hand the element, a way to read the value, a way to write it and the goal to the tweens of the
 * element's world. Values are written through the ordinary properties, so moving or sizing a
 * rectangle also places it anew and may mark layouts.
 */
using System.Numerics;

namespace Engine;

/// <summary>Moving, sizing and fading elements of the interface.</summary>
public static class RectTweens
{
    public static Tween TweenAnchoredPosition(this RectNode node, Vector2 to, float seconds) =>
        node.World.Tweens.To(node, static n => n.AnchoredPosition, static (n, v) => n.AnchoredPosition = v, to, seconds);

    /// <summary>
    /// Writes back the current Y with the new X, so a tween of the other axis can run at the same
    /// time.
    /// </summary>
    public static Tween TweenAnchoredX(this RectNode node, float to, float seconds) =>
        node.World.Tweens.To(node, static n => n.AnchoredPosition.X,
            static (n, v) => n.AnchoredPosition = n.AnchoredPosition with { X = v }, to, seconds);

    public static Tween TweenAnchoredY(this RectNode node, float to, float seconds) =>
        node.World.Tweens.To(node, static n => n.AnchoredPosition.Y,
            static (n, v) => n.AnchoredPosition = n.AnchoredPosition with { Y = v }, to, seconds);

    /// <summary>
    /// The goal is the full size, not the extra size: in a parent 400 wide with anchors 0 and 1, a
    /// width of 300 is stored as -100.
    /// </summary>
    public static Tween TweenSize(this RectNode node, Vector2 to, float seconds) =>
        node.World.Tweens.To(node, static n => n.Size, static (n, v) => n.Size = v, to, seconds);

    /// <summary>
    /// Extra size and anchored position stay, so the rectangle itself changes: in a parent 400
    /// wide, going from 0 to 0.5 below an upper anchor of 1 takes 200 off the width.
    /// </summary>
    public static Tween TweenAnchorMin(this RectNode node, Vector2 to, float seconds) =>
        node.World.Tweens.To(node, static n => n.AnchorMin, static (n, v) => n.AnchorMin = v, to, seconds);

    public static Tween TweenAnchorMax(this RectNode node, Vector2 to, float seconds) =>
        node.World.Tweens.To(node, static n => n.AnchorMax, static (n, v) => n.AnchorMax = v, to, seconds);

    /// <summary>
    /// RayCaster.Find asks for BlocksRayCasts, not Alpha, so don't count on a fade to let clicks
    /// through.
    /// </summary>
    public static Tween TweenAlpha(this CanvasGroup group, float to, float seconds) =>
        group.World.Tweens.To(group, static g => g.Alpha, static (g, v) => g.Alpha = v, to, seconds);

    public static Tween TweenAlpha(this Graphic graphic, float to, float seconds) =>
        graphic.World.Tweens.To(graphic, static g => g.Alpha, static (g, v) => g.Alpha = v, to, seconds);

    public static Tween TweenFill(this Image image, float to, float seconds) =>
        image.World.Tweens.To(image, static i => i.Fill, static (i, v) => i.Fill = v, to, seconds);

    /// <summary>Counts up or down in a text; the function writes each number.</summary>
    public static Tween TweenNumber(this Label label, long from, long to, float seconds, Func<long, string> write) =>
        label.World.Tweens.Along(
            label, static _ => 0L, (l, v) => l.Text = write(v), (_, part) => part < 1 ? from + (long)((to - from) * (double)part) : to, seconds);

    /// <summary>To a place between (0, 0), the lower left end, and (1, 1).</summary>
    public static Tween TweenScroll(this ScrollView view, Vector2 to, float seconds) =>
        view.World.Tweens.To(view, static s => s.NormalizedPosition, static (s, v) => s.NormalizedPosition = v, to, seconds);
}
