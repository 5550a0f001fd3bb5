namespace Engine;

/// <summary>
/// Gives the members of layout groups their places and sizes. Changes wait until the layout stage of the frame or
/// until somebody reads a rectangle, whichever comes first.
/// </summary>
public sealed class Layout
{
    private const int TooManyRounds = 10_000;

    private readonly World _world;
    private readonly HashSet<RectNode> _marked = [];
    private readonly Queue<RectNode> _waiting = new();
    private RectNode? _current;
    private bool _isSettling;

    internal Layout(World world) => _world = world;

    /// <summary>Lets the groups around and on this node arrange their members anew.</summary>
    public void Mark(RectNode node)
    {
        if (!IsArranged(node) && !IsMember(node))
            return;
        while (IsMember(node))
            node = (RectNode)node.Parent!;
        if (node != _current && _marked.Add(node))
            _waiting.Enqueue(node);
    }

    /// <summary>Arranges everything below this node within the call.</summary>
    public void Rebuild(RectNode node)
    {
        foreach (var group in node.GetAllInChildren<LayoutGroup>())
            Mark(group.Rect);
        Settle();
    }

    internal void Settle()
    {
        if (_waiting.Count == 0 || _isSettling)
            return;
        _isSettling = true;
        for (var round = 0; _waiting.TryDequeue(out var node); round++)
        {
            _marked.Remove(node);
            if (!node.IsActive || node.IsGone)
                continue;
            if (round == TooManyRounds)
            {
                _world.Log.Error($"The layout of {node} never comes to rest");
                _waiting.Clear();
                _marked.Clear();
                break;
            }
            _current = node;
            _world.Log.Guard(node, static node => Arrange(node));
        }
        _current = null;
        _isSettling = false;
    }

    private static void Arrange(RectNode node)
    {
        for (var axis = 0; axis < 2; axis++)
        {
            Measure(node, axis);
            Arrange(node, axis);
        }
    }

    /// <summary>From the leaves up: what each group needs, and the size of what fits itself to its contents.</summary>
    private static void Measure(RectNode node, int axis)
    {
        if (ActiveGroup(node) is { } group)
        {
            if (axis == 0)
                group.Gather();
            foreach (var member in group.Members)
                Measure(member, axis);
            group.Measure(axis);
        }
        if (node.Get<ContentFitter>() is { IsActiveAndEnabled: true } fitter && fitter.Fits(axis))
            node.Resize(axis, PreferredSize(node, axis));
    }

    /// <summary>From the root down: places and sizes of the members.</summary>
    private static void Arrange(RectNode node, int axis)
    {
        if (ActiveGroup(node) is not { } group)
            return;
        group.Arrange(axis);
        foreach (var member in group.Members)
            Arrange(member, axis);
    }

    /// <summary>What a node asks for; one that asks for nothing keeps its size.</summary>
    internal static float PreferredSize(RectNode node, int axis)
    {
        var wanted = -1f;
        foreach (var component in node.ComponentList)
        {
            if (component is LayoutElement { Enabled: true } element && element.Length(axis) is { } length)
                return length;
            if (component is IMeasured { IsActiveAndEnabled: true } measured)
                wanted = Math.Max(wanted, measured.PreferredSize(axis));
        }
        return wanted < 0 ? node.CurrentSize[axis] : wanted;
    }

    private static bool IsMember(RectNode node) =>
        node.Parent is RectNode parent && ActiveGroup(parent) != null;

    private static bool IsArranged(RectNode node) =>
        ActiveGroup(node) != null || node.Get<ContentFitter>() is { IsActiveAndEnabled: true };

    private static LayoutGroup? ActiveGroup(RectNode node) =>
        node.Get<LayoutGroup>() is { IsActiveAndEnabled: true } group ? group : null;
}

/// <summary>A component that knows how large its rectangle should be.</summary>
public interface IMeasured
{
    bool IsActiveAndEnabled { get; }

    /// <summary>Axis 0 is the width; the height, axis 1, is asked for when the width is fixed.</summary>
    float PreferredSize(int axis);
}

/// <summary>Makes its rectangle as large as what it holds.</summary>
public sealed class ContentFitter : UiComponent
{
    public bool Width { get; init; }

    public bool Height { get; init; }

    internal bool Fits(int axis) => axis == 0 ? Width : Height;

    protected override void OnEnable() => MarkLayout();
}
