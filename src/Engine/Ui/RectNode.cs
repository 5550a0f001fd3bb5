using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle of the interface, in canvas units with y up. It hangs on two anchors of its parent's rectangle,
/// each from (0, 0) at the lower left to (1, 1) at the upper right.
/// </summary>
public class RectNode(string name = "Rect") : Node(name)
{
    private static readonly Vector2 Middle = new(0.5f);

    private Vector2 _anchorMin = Middle;
    private Vector2 _anchorMax = Middle;
    private Vector2 _pivot = Middle;
    private Vector2 _anchoredPosition;
    private Vector2 _extraSize = new(100);
    private Vector2 _size = new(100);

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    /// <summary>The point of the rectangle that is its local zero: it is placed, turned and scaled about it.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            if (_pivot == value)
                return;
            _pivot = value;
            Refresh(isShifted: true);
        }
    }

    /// <summary>Where the pivot lies, seen from the same point between the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => Settled(ref _anchoredPosition);
        set => Set(ref _anchoredPosition, value);
    }

    /// <summary>How much larger the rectangle is than the span of its anchors.</summary>
    public Vector2 ExtraSize
    {
        get => Settled(ref _extraSize);
        set => Set(ref _extraSize, value);
    }

    /// <summary>Reading it lets waiting layouts finish, so it is right at any time.</summary>
    public Vector2 Size
    {
        get => Settled(ref _size);
        set => ExtraSize = value - AnchorSpan;
    }

    /// <summary>The lower left corner, seen from the lower anchor.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - _extraSize * _pivot;
        set
        {
            var grown = OffsetMin - value;
            _extraSize += grown;
            _anchoredPosition -= grown * (Vector2.One - _pivot);
            Refresh();
        }
    }

    /// <summary>The upper right corner, seen from the upper anchor.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + _extraSize * (Vector2.One - _pivot);
        set
        {
            var grown = value - OffsetMax;
            _extraSize += grown;
            _anchoredPosition += grown * _pivot;
            Refresh();
        }
    }

    /// <summary>The rectangle in its own space.</summary>
    public Bounds LocalBounds
    {
        get
        {
            var size = Size;
            return new Bounds(-_pivot * size, (Vector2.One - _pivot) * size);
        }
    }

    /// <summary>The upright rectangle of the world around it.</summary>
    public Bounds WorldBounds => LocalBounds.Transform(ToWorld);

    /// <summary>Destroyed in this frame: layouts already close the gap.</summary>
    internal bool IsLeaving { get; private set; }

    internal Vector2 CurrentSize => _size;

    private Vector2 AnchorSpan => Parent is RectNode parent ? (_anchorMax - _anchorMin) * parent._size : Vector2.Zero;

    /// <summary>What is scaled to nothing contains no point.</summary>
    public bool ContainsWorld(Vector2 point) =>
        Matrix3x2.Invert(ToWorld, out var fromWorld) && LocalBounds.Contains(Vector2.Transform(point, fromWorld));

    public override void Destroy(float after = 0)
    {
        base.Destroy(after);
        if (after > 0 || !IsLive || IsLeaving)
            return;
        IsLeaving = true;
        (Parent as RectNode)?.OnChildrenChanged();
    }

    /// <summary>Puts one axis where a layout wants it: from the parent's left or upper edge, y down.</summary>
    internal void Place(int axis, float start, float size)
    {
        var isUp = axis == 1;
        _anchorMin[axis] = _anchorMax[axis] = isUp ? 1 : 0;
        _extraSize[axis] = size;
        _anchoredPosition[axis] = isUp ? -start - size * (1 - _pivot[axis]) : start + size * _pivot[axis];
        Refresh();
    }

    internal void Resize(int axis, float size)
    {
        _extraSize[axis] = size - AnchorSpan[axis];
        Refresh();
    }

    private protected override void OnParentChanged() => Refresh();

    private protected override void OnLocalPositionSet()
    {
        _anchoredPosition = LocalPosition - AnchorPoint;
    }

    private protected override void OnChildrenChanged()
    {
        if (IsLive && !IsGone)
            World.Layout.Mark(this);
    }

    /// <summary>The zero of the anchored position in the parent's space.</summary>
    private Vector2 AnchorPoint =>
        Parent is RectNode parent
            ? (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parent._pivot) * parent._size
            : Vector2.Zero;

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Refresh();
    }

    private Vector2 Settled(ref Vector2 field)
    {
        if (IsLive)
            World.Layout.Settle();
        return field;
    }

    private void Refresh(bool isShifted = false)
    {
        PlaceAt(AnchorPoint + _anchoredPosition);
        var size = AnchorSpan + _extraSize;
        if (size == _size && !isShifted)
            return;
        _size = size;
        foreach (var child in ChildList)
            (child as RectNode)?.Refresh();
        if (IsLive)
            World.Layout.Mark(this);
        foreach (var component in ComponentList)
            (component as IResized)?.OnResized();
    }
}

/// <summary>A component that hears when the rectangle of its node gets another size.</summary>
public interface IResized
{
    void OnResized();
}
