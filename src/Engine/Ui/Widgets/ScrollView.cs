using System.Numerics;

namespace Engine;

/// <summary>
/// Moves a larger content inside its viewport, which is the content's parent. It follows drags and the mouse wheel,
/// glides on, and comes back from beyond the ends, also while the game is paused.
/// </summary>
public sealed class ScrollView(RectNode content) : UiComponent, IPointerDown, IPointerDrag, IPointerWheel, IUpdate
{
    private const float WheelStep = 120;
    private const float Stretch = 0.55f;
    private const float KeptSpeedPerSecond = 0.1f;
    private const float SlowestGlide = 10;
    private const float ReturnSpeed = 12;

    private Vector2 _speed;
    private Vector2 _grip;
    private Vector2 _lastPosition;
    private bool _isDragged;

    public RectNode Content { get; } = content;

    public RectNode Viewport => (RectNode)Content.Parent!;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>(0, 0) shows the lower left end of the content, (1, 1) the upper right one.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var (hidden, position) = (Hidden, Offset);
            return new Vector2(Part(0), Part(1));

            float Part(int axis) => hidden[axis] > 0 ? -position[axis] / hidden[axis] : axis;
        }
        set
        {
            _speed = Vector2.Zero;
            Offset = -value * Hidden;
        }
    }

    /// <summary>Lower left corner of the content, seen from that of the viewport.</summary>
    private Vector2 Offset
    {
        get => Content.LocalPosition + Content.LocalBounds.Min * Content.LocalScale - Viewport.LocalBounds.Min;
        set => Content.LocalPosition += value - Offset;
    }

    private Vector2 Hidden => Vector2.Max(Vector2.Zero, Content.Size * Content.LocalScale - Viewport.Size);

    public void Stop() => _speed = Vector2.Zero;

    public void Update()
    {
        if (_isDragged)
            MeasureSpeed();
        else
            Glide();
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Stop();

    bool IPointerDrag.Follows(Vector2 way) => Moves(Math.Abs(way.X) > Math.Abs(way.Y) ? 0 : 1);

    void IPointerDrag.OnDragBegin(PointerEvent pointer)
    {
        _isDragged = true;
        _grip = Viewport.FromWorld(pointer.Position) - Offset;
        _lastPosition = Offset;
    }

    void IPointerDrag.OnDrag(PointerEvent pointer)
    {
        var wanted = Viewport.FromWorld(pointer.Position) - _grip;
        var next = Offset;
        for (var axis = 0; axis < 2; axis++)
        {
            if (Moves(axis))
                next[axis] = wanted[axis] - Resist(Beyond(wanted[axis], axis), Viewport.Size[axis]);
        }
        Offset = next;
    }

    void IPointerDrag.OnDragEnd(PointerEvent pointer) => _isDragged = false;

    void IPointerWheel.OnWheel(PointerEvent pointer)
    {
        Stop();
        var axis = Vertical ? 1 : 0;
        var next = Offset;
        next[axis] -= pointer.Wheel * (Vertical ? WheelStep : -WheelStep);
        next[axis] -= Beyond(next[axis], axis);
        Offset = next;
    }

    protected override void OnDisable()
    {
        _isDragged = false;
        Stop();
    }

    private bool Moves(int axis) => axis == 0 ? Horizontal : Vertical;

    /// <summary>How far an offset lies outside the range in which the content covers the viewport.</summary>
    private float Beyond(float offset, int axis)
    {
        // Content that is smaller than the viewport rests at its upper or left edge.
        var spare = Math.Max(0, Viewport.Size[axis] - Content.Size[axis] * Content.LocalScale[axis]);
        var (low, high) = axis == 0 ? (-Hidden.X, 0f) : (spare - Hidden.Y, spare);
        return offset - Math.Clamp(offset, low, high);
    }

    /// <summary>The part of a pull beyond the end that does not move the content.</summary>
    private static float Resist(float pull, float length)
    {
        if (pull == 0 || length <= 0)
            return pull;
        var given = (1 - 1 / (Math.Abs(pull) * Stretch / length + 1)) * length;
        return pull - Math.Sign(pull) * given;
    }

    private void Glide()
    {
        var seconds = World.Clock.RealDelta;
        var next = Offset;
        for (var axis = 0; axis < 2; axis++)
        {
            if (!Moves(axis))
                continue;
            var beyond = Beyond(next[axis], axis);
            if (beyond != 0)
            {
                _speed[axis] = 0;
                next[axis] -= Math.Abs(beyond) < 0.5f ? beyond : beyond * Math.Min(1, ReturnSpeed * seconds);
            }
            else if (_speed[axis] != 0)
            {
                _speed[axis] *= MathF.Pow(KeptSpeedPerSecond, seconds);
                if (Math.Abs(_speed[axis]) < SlowestGlide)
                    _speed[axis] = 0;
                next[axis] += _speed[axis] * seconds;
            }
        }
        if (next != Offset)
            Offset = next;
    }

    private void MeasureSpeed()
    {
        var offset = Offset;
        _speed = Vector2.Lerp(_speed, (offset - _lastPosition) / World.Clock.RealDelta, 0.5f);
        _lastPosition = offset;
    }
}
