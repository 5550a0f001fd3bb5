namespace Engine;

/// <summary>Tells which of two elements is drawn above the other.</summary>
internal sealed class DrawnOrder
{
    private readonly List<(Node Node, int Order)> _units = [];
    private readonly List<(Node Node, int Order)> _otherUnits = [];
    private readonly List<int> _path = [];
    private readonly List<int> _otherPath = [];

    /// <summary>Above zero when the first one is nearer to the player.</summary>
    public int Compare(Node a, Node b)
    {
        CollectUnits(a, _units);
        CollectUnits(b, _otherUnits);
        for (var i = 1; i <= _units.Count && i <= _otherUnits.Count; i++)
        {
            var ((node, order), (other, otherOrder)) = (_units[^i], _otherUnits[^i]);
            if (node != other)
                return order != otherOrder ? order.CompareTo(otherOrder) : ComparePlaces(node, other);
        }
        return _units.Count.CompareTo(_otherUnits.Count);
    }

    /// <summary>The element, then the units around it that are drawn in one piece, outermost last.</summary>
    private static void CollectUnits(Node element, List<(Node, int)> units)
    {
        units.Clear();
        units.Add((element, 0));
        for (var at = element; at != null; at = at.Parent)
        {
            if (at.Get<ISortingGroup>() is not { } group || !((Component)group).Enabled)
                continue;
            units.Add((at, group.Order));
            if (group.StandsAlone)
                return;
        }
    }

    /// <summary>What comes later in the tree is nearer.</summary>
    private int ComparePlaces(Node a, Node b)
    {
        CollectPath(a, _path);
        CollectPath(b, _otherPath);
        for (var i = 1; i <= _path.Count && i <= _otherPath.Count; i++)
        {
            if (_path[^i] != _otherPath[^i])
                return _path[^i].CompareTo(_otherPath[^i]);
        }
        return _path.Count.CompareTo(_otherPath.Count);
    }

    private static void CollectPath(Node node, List<int> path)
    {
        path.Clear();
        for (var at = node; at != null; at = at.Parent)
            path.Add(at.SiblingIndex);
        path.Add(node.Scene is { } scene ? node.World.Scenes.IndexOf(scene) : 0);
    }
}
