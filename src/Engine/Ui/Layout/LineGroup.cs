namespace Engine;

/// <summary>Members one after the other.</summary>
public abstract class LineGroup : LayoutGroup
{
    private readonly int _line;
    private float _spacing;
    private bool _controlsWidth;
    private bool _controlsHeight;
    private bool _expandsMembers;

    private protected LineGroup(int line) => _line = line;

    public float Spacing
    {
        get => _spacing;
        set => Change(ref _spacing, value);
    }

    /// <summary>Members get the width they ask for instead of keeping theirs; across the line, the whole width.</summary>
    public bool ControlsWidth
    {
        get => _controlsWidth;
        set => Change(ref _controlsWidth, value);
    }

    /// <summary>Members get the height they ask for instead of keeping theirs; across the line, the whole height.</summary>
    public bool ControlsHeight
    {
        get => _controlsHeight;
        set => Change(ref _controlsHeight, value);
    }

    /// <summary>Controlled members share out the room that is left along the line.</summary>
    public bool ExpandsMembers
    {
        get => _expandsMembers;
        set => Change(ref _expandsMembers, value);
    }

    protected override float MeasureMembers(int axis)
    {
        var total = axis == _line ? _spacing * Math.Max(0, Members.Count - 1) : 0;
        foreach (var member in Members)
        {
            var length = Wanted(member, axis);
            total = axis == _line ? total + length : Math.Max(total, length);
        }
        return total;
    }

    protected internal override void Arrange(int axis)
    {
        if (axis == _line)
            ArrangeAlong(axis);
        else
            ArrangeAcross(axis);
    }

    private void ArrangeAcross(int axis)
    {
        foreach (var member in Members)
        {
            var length = Controls(axis) ? Room(axis) : member.CurrentSize[axis];
            Place(member, axis, StartOffset(axis, length), length);
        }
    }

    private void ArrangeAlong(int axis)
    {
        var needed = MeasureMembers(axis);
        var gaps = _spacing * Math.Max(0, Members.Count - 1);
        var left = Room(axis) - needed;
        var shares = Controls(axis) && left > 0 ? Members.Sum(Share) : 0;
        var shrink = Controls(axis) && left < 0 && needed > gaps ? Math.Max(0, (Room(axis) - gaps) / (needed - gaps)) : 1;
        var start = StartOffset(axis, shares > 0 || shrink < 1 ? Room(axis) : needed);
        foreach (var member in Members)
        {
            var length = Wanted(member, axis) * shrink;
            if (shares > 0)
                length += left * Share(member) / shares;
            Place(member, axis, start, length);
            start += length + _spacing;
        }
    }

    private float Wanted(RectNode member, int axis) =>
        Controls(axis) ? Layout.PreferredSize(member, axis) : member.CurrentSize[axis];

    private float Share(RectNode member) => member.Get<LayoutElement>()?.Grow is > 0 and var grow ? grow : _expandsMembers ? 1 : 0;

    private bool Controls(int axis) => axis == 0 ? _controlsWidth : _controlsHeight;
}

/// <summary>Members side by side, from the left.</summary>
public class RowGroup() : LineGroup(0);

/// <summary>Members one below the other, from above.</summary>
public class ColumnGroup() : LineGroup(1);
