using System.Numerics;

namespace Engine;

/// <summary>Arranges the active children of its node, and those that keep their place.</summary>
public abstract class LayoutGroup : UiComponent, IMeasured
{
    private readonly List<RectNode> _members = [];
    private Edges _padding;
    private Vector2 _alignment = Anchor.TopLeft;
    private Vector2 _preferred = Vector2.Zero;

    public Edges Padding
    {
        get => _padding;
        set => Change(ref _padding, value);
    }

    /// <summary>Where the members lie in a group that is larger than they are.</summary>
    public Vector2 ChildAlignment
    {
        get => _alignment;
        set => Change(ref _alignment, value);
    }

    protected internal IReadOnlyList<RectNode> Members => _members;

    public float PreferredSize(int axis) => _preferred[axis];

    /// <summary>The length that the members need along an axis; the padding comes on top.</summary>
    protected abstract float MeasureMembers(int axis);

    protected internal abstract void Arrange(int axis);

    protected override void OnEnable() => MarkLayout();

    protected override void OnDisable() => MarkLayout();

    /// <summary>The room along an axis without the padding.</summary>
    protected float Room(int axis) => Rect.CurrentSize[axis] - PaddingLength(axis);

    /// <summary>Where content of a length begins, from the left or from above.</summary>
    protected float StartOffset(int axis, float length)
    {
        var share = axis == 0 ? _alignment.X : 1 - _alignment.Y;
        return (axis == 0 ? _padding.Left : _padding.Top) + (Room(axis) - length) * share;
    }

    /// <summary>Places a member along one axis, measured from the left or from above.</summary>
    protected static void Place(RectNode member, int axis, float start, float length) => member.Place(axis, start, length);

    internal void Gather()
    {
        _members.Clear();
        foreach (var child in Node.ChildList)
        {
            if (child is RectNode { IsLeaving: false } member && (member.ActiveSelf || member.Get<LayoutElement>() is { KeepsPlace: true }))
                _members.Add(member);
        }
    }

    internal void Measure(int axis) => _preferred[axis] = MeasureMembers(axis) + PaddingLength(axis);

    private float PaddingLength(int axis) =>
        axis == 0 ? _padding.Left + _padding.Right : _padding.Top + _padding.Bottom;
}
