/*
 * Judges whether a tap would get through to an element, and at which world point. Find first rules
 * out what is inactive, faded or out of view, then FindPress probes points with
 * PointerEvents.Find, the hit test that real presses go through. A null Obstacle means that the
 * tap would work; Point is filled in either way.
 */
using System.Numerics;

namespace Engine;

/// <summary>Where a player would tap an element, and what stands in the way.</summary>
internal readonly record struct Reach(Vector2 Point, string? Obstacle)
{
    private const float LeastAlpha = 0.1f;

    // From the middle outwards.
    private static readonly float[] Tries = [0, -0.25f, 0.25f, -0.45f, 0.45f];

    public static Reach Find(Node node)
    {
        var middle = MiddleOf(node);
        if (!node.IsActive)
            return new(middle, $"{FirstAsleep(node)} is switched off");
        if (node is RectNode && CanvasGroup.AlphaOf(node) < LeastAlpha)
            return new(middle, "it is invisible");
        if (node.World.Cameras.Main is not { } camera)
            return new(middle, "no camera shows it");
        if (!AreaOf(node).Overlaps(camera.View))
            return new(middle, "it is outside the picture");
        // Only a RectNode is probed for covers; for other nodes, overlapping the view is enough.
        return node is RectNode ? FindPress(node, camera.View) : new(middle, null);
    }

    public static Vector2 MiddleOf(Node node) => AreaOf(node).Center;

    private static Bounds AreaOf(Node node) => node switch
    {
        RectNode rect => rect.WorldBounds,
        _ => node.GetInChildren<SpriteView>()?.Bounds ?? new Bounds(node.Position, node.Position),
    };

    private static Reach FindPress(Node node, Bounds view)
    {
        // The listener's area is probed, so a label inside a button can be tapped anywhere on that
        // button.
        var listener = ListenerOf(node) ?? node;
        var area = AreaOf(listener);
        Node? cover = null;
        foreach (var y in Tries)
        {
            foreach (var x in Tries)
            {
                // Offsets are fractions of the size: at a width of 200, -0.45 lies 90 left of the
                // center, 10 inside the rim.
                var point = area.Center + area.Size * new Vector2(x, y);
                if (!view.Contains(point))
                    continue;
                var hit = node.World.PointerEvents.Find(point);
                if (hit != null && (ListenerOf(hit) ?? hit) == listener)
                    return new(point, Reacts(listener) ? null : "it does not react now");
                // Keeps the first hit that got in the way; points that hit nothing leave it null.
                cover ??= hit;
            }
        }
        return new(area.Center, cover == null ? "the pointer passes through it" : $"{cover} lies above it");
    }

    private static Node? ListenerOf(Node node)
    {
        for (var at = node; at != null; at = at.Parent)
        {
            if (at.Get<IPointerClick>() != null || at.Get<IPointerDown>() != null)
                return at;
        }
        return null;
    }

    /// <summary>
    /// A node without a Button passes the second test.
    /// </summary>
    public static bool Reacts(Node node) =>
        CanvasGroup.LetsReact(node) && node.Get<Button>() is not { IsInteractable: false };

    /// <summary>
    /// Climbs while the parent is inactive too, to name the highest node of that chain.
    /// </summary>
    private static Node FirstAsleep(Node node) => node.Parent is { IsActive: false } parent ? FirstAsleep(parent) : node;
}
