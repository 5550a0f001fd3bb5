namespace Engine;

/// <summary>Tells which of two elements is drawn above the other.</summary>
internal static class DrawnOrder
{
    /// <summary>Above zero when the first one is nearer to the player.</summary>
    public static int Compare(Node a, Node b)
    {
        var (first, second) = (Units(a), Units(b));
        while (first.Count > 0 && second.Count > 0)
        {
            var ((node, order), (other, otherOrder)) = (first.Pop(), second.Pop());
            if (node == other)
                continue;
            return order != otherOrder ? order.CompareTo(otherOrder) : ComparePlaces(node, other);
        }
        return first.Count.CompareTo(second.Count);
    }

    /// <summary>The units that are drawn in one piece and hold the element, outermost first, and the element itself.</summary>
    private static Stack<(Node Node, int Order)> Units(Node element)
    {
        var units = new Stack<(Node, int)>();
        units.Push((element, 0));
        for (var at = element; at != null; at = at.Parent)
        {
            if (at.Get<ISortingGroup>() is not { } group || !((Component)group).Enabled)
                continue;
            units.Push((at, group.Order));
            if (group.StandsAlone)
                break;
        }
        return units;
    }

    private static int ComparePlaces(Node a, Node b)
    {
        var (first, second) = (Path(a), Path(b));
        while (first.Count > 0 && second.Count > 0)
        {
            var order = first.Pop().CompareTo(second.Pop());
            if (order != 0)
                return order;
        }
        return first.Count.CompareTo(second.Count);
    }

    private static Stack<int> Path(Node node)
    {
        var path = new Stack<int>();
        for (var at = node; at != null; at = at.Parent)
            path.Push(at.SiblingIndex);
        path.Push(node.Scene is { } scene ? node.World.Scenes.IndexOf(scene) : 0);
        return path;
    }
}
