/*
 * Writes one component of a rectangle's OffsetMin or OffsetMax and keeps the other, so edges can
 * be set in any order. The methods change the given node itself and return it for chaining.
 */
namespace Zorvel.Framework.Extensions;

/// <summary>Sets the distance of one edge of a rectangle from its anchors, and clears nodes.</summary>
public static class TransformExtensions
{
    public static RectNode Left(this RectNode rect, float x)
    {
        rect.OffsetMin = rect.OffsetMin with { X = x };
        return rect;
    }

    public static RectNode Right(this RectNode rect, float x)
    {
        // The sign is turned so that a positive distance moves the edge inward: Right(20) stores
        // -20.
        rect.OffsetMax = rect.OffsetMax with { X = -x };
        return rect;
    }

    public static RectNode Bottom(this RectNode rect, float y)
    {
        rect.OffsetMin = rect.OffsetMin with { Y = y };
        return rect;
    }

    public static RectNode Top(this RectNode rect, float y)
    {
        rect.OffsetMax = rect.OffsetMax with { Y = -y };
        return rect;
    }

    public static List<Node> GetAllChilds(this Node parent) => [.. parent.Children];

    public static Node Clear(this Node node)
    {
        node.DestroyChildren();
        return node;
    }
}
