/*
 * Finds which node of one canvas a point hits. While enabled, the component stands in the caster
 * list of the world's pointer events. Find checks the canvas and the clips around it, then walks
 * the nodes depth first, carrying down whether the groups let the pointer through.
 */
using System.Numerics;

namespace Engine;

/// <summary>Lets the pointer reach the elements of the canvas on its node; inner canvases need their own.</summary>
public sealed class RayCaster : UiComponent
{
    protected override void OnEnable() => World.PointerEvents.Casters.Add(this);

    protected override void OnDisable() => World.PointerEvents.Casters.Remove(this);

    /// <summary>The topmost element of this canvas under a point of the world.</summary>
    internal Node? Find(Vector2 point)
    {
        if (Node.Get<Canvas>() is not { IsActiveAndEnabled: true } canvas || !IsInsideClips(canvas, point))
            return null;
        // The walk starts at this node, so groups further up must be counted here.
        var isReachable = Node.Parent == null || CanvasGroup.LetsCatch(Node.Parent);
        return Find(Node, point, isReachable);
    }

    /// <summary>
    /// An unreachable branch is still searched, because a group further down may ignore its parents
    /// and catch again.
    /// </summary>
    private static Node? Find(Node node, Vector2 point, bool isReachable)
    {
        foreach (var component in node.ComponentList)
        {
            if (component is CanvasGroup { Enabled: true } group)
                isReachable = group.BlocksRayCasts && (isReachable || group.IgnoresParentGroups);
            // A clip cuts off its own node and the whole branch below it.
            if (component is IClip && component.Enabled && !((IClip)component).Area.Contains(point))
                return null;
        }
        // Later siblings lie above earlier ones, and children above their parent, so the first hit
        // is the topmost.
        for (var i = node.ChildList.Count - 1; i >= 0; i--)
        {
            var child = node.ChildList[i];
            if (child.ActiveSelf && child.Get<Canvas>() == null && Find(child, point, isReachable) is { } found)
                return found;
        }
        return isReachable && IsHit(node, point) ? node : null;
    }

    private static bool IsHit(Node node, Vector2 point)
    {
        foreach (var component in node.ComponentList)
        {
            // The first enabled target graphic decides alone; a point in its gap misses the node.
            if (component is Graphic { Enabled: true, IsRayCastTarget: true } graphic)
                return graphic.Rect.ContainsWorld(point) && graphic.Gap?.ContainsWorld(point) != true;
        }
        return false;
    }

    /// <summary>A canvas that stands alone also leaves the clips around it.</summary>
    private static bool IsInsideClips(Canvas canvas, Vector2 point)
    {
        if (canvas.StandsAlone)
            return true;
        // Starts at the parent, since Find tests a clip on the canvas node itself.
        for (var at = canvas.Node.Parent; at != null; at = at.Parent)
        {
            if (at.Get<IClip>() is { } clip && ((Component)clip).Enabled && !clip.Area.Contains(point))
                return false;
            if (at.Get<Canvas>() is { StandsAlone: true })
                return true;
        }
        return true;
    }
}
