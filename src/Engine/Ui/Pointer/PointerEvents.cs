using System.Numerics;
using static Engine.Existence;

namespace Engine;

/// <summary>
/// Brings presses, drags and clicks to the element that is topmost under the pointer, or to its nearest ancestor
/// that listens to them.
/// </summary>
public sealed class PointerEvents
{
    /// <summary>A press that moves further than this, in the world, is a drag.</summary>
    private const float DragThreshold = 0.15f;

    /// <summary>In drawing units. Presses that lie no further apart are on one spot.</summary>
    private const float SpotSize = 50;

    /// <summary>Nobody aims faster: presses that follow one another sooner are on one spot, however they wander.</summary>
    private const float SecondsToAim = 0.12f;

    /// <summary>What a click does may take it a few frames.</summary>
    private const float SecondsToAct = 0.1f;

    /// <summary>So long a player knows what he has pressed, also if something has lain above it.</summary>
    private const float SecondsToRepeat = 0.5f;

    private readonly World _world;
    private readonly PointerEvent _event = new();
    private readonly DrawnOrder _order = new();
    private readonly HoverLight _light = new();
    private Node? _hovered;
    private Node? _ready;
    private Node? _pressed;
    private Node? _clickable;
    private Node? _pressTarget;

    private (Node? Node, float Time) _lastPressed;
    private Node? _dragged;
    private Vector2 _pressPoint;
    private Bounds _pressPlace;
    private (Bounds Place, float Time) _lastClick = (default, float.NegativeInfinity);

    // The spot of the last press; none if a key has been used since.
    private Vector2? _spot;

    // The end of the last press, in real time.
    private float _lastPressTime = float.NegativeInfinity;

    // The press has not yet moved far enough for a drag.
    private bool _isClose;

    internal PointerEvents(World world) => (_world, WindowChanges) = (world, new WindowChanges(world));

    /// <summary>The topmost element under the pointer.</summary>
    public Node? Target => _event.Target;

    /// <summary>Whether a click would reach something that reacts to it.</summary>
    public bool IsOverButton => _ready != null;

    internal List<RayCaster> Casters { get; } = [];

    internal List<EscapeKey> EscapeKeys { get; } = [];

    internal WindowChanges WindowChanges { get; }

    /// <summary>On the screen, the place of the button whose click brings about what happens now; an empty one for a key or a click anywhere.</summary>
    internal Bounds? Cause => _world.Clock.RealTime - _lastClick.Time < SecondsToAct ? _lastClick.Place : null;

    /// <summary>What was pressed last has changed: a second press in the same moment was not meant for it.</summary>
    public void ForgetPressed() => _lastPressed = default;

    /// <summary>The topmost element that catches the pointer at a point of the world.</summary>
    public Node? Find(Vector2 point)
    {
        Node? topmost = null;
        foreach (var caster in Casters)
        {
            if (caster.Find(point) is { } found && (topmost == null || _order.Compare(found, topmost) > 0))
                topmost = found;
        }
        return topmost;
    }

    internal void Dispatch()
    {
        if (_world.Cameras.Main is not { } camera)
            return;
        var input = _world.Input;
        var position = camera.ScreenToWorld(input.PointerPosition);
        var hasMoved = input.PointerPosition != _event.ScreenPosition;
        // Seen through the present camera, so that a moving one drags nothing.
        _event.Movement = position - camera.ScreenToWorld(_event.ScreenPosition);
        _event.PressPosition = camera.ScreenToWorld(_pressPoint);
        _event.ScreenPosition = input.PointerPosition;
        _event.Position = position;
        _event.Wheel = input.Wheel;
        _event.Target = Find(position);

        WindowChanges.Update();
        Leave(_event.Target);
        _ready = Listener<IPointerClick>(_event.Target) is { } listener && Reach.Reacts(listener) ? listener : null;
        _light.Show(_ready);
        if (hasMoved)
            Send<IPointerMove>(Listener<IPointerMove>(_event.Target), static (c, e) => c.OnPointerMove(e));
        if (input.Wheel != 0)
            Send<IPointerWheel>(Listener<IPointerWheel>(_event.Target), static (c, e) => c.OnWheel(e));
        if (input.WentDown)
            Press();
        else if (hasMoved && input.IsPressed)
            Drag();
        if (input.IsPressed || input.WentUp)
            _lastPressTime = _world.Clock.RealTime;
        if (input.WentUp)
            Release();
        if (input.KeyWentDown(Keys.Escape) && input.EditedField == null)
            Escape();
    }

    internal static bool IsOnPath(Node node, Node? end)
    {
        for (var at = end; at != null; at = at.Parent)
        {
            if (at == node)
                return true;
        }
        return false;
    }

    private static Node? Listener<T>(Node? node) where T : class
    {
        for (var at = node; at != null; at = at.Parent)
        {
            foreach (var component in at.ComponentList)
            {
                if (component is T && component.Enabled)
                    return at;
            }
        }
        return null;
    }

    /// <summary>Tells the elements that the pointer was over that it left them.</summary>
    private void Leave(Node? next)
    {
        if (next == _hovered)
            return;
        for (var at = _hovered; Exists(at) && !IsOnPath(at, next); at = at.Parent)
            Send<IPointerExit>(at, static (c, e) => c.OnPointerExit(e));
        _hovered = next;
    }

    private void Press()
    {
        var target = _event.Target;
        _event.PressPosition = _event.Position;
        _pressPoint = _event.ScreenPosition;
        if (_world.Clock.RealTime - _lastPressTime >= SecondsToAim
            && (_spot is not { } spot || Vector2.Distance(spot, _pressPoint) > SpotSize * _world.Screen.PixelsPerUnit))
            WindowChanges.GoOn(_pressPoint);
        _spot = _pressPoint;
        _clickable = Listener<IPointerClick>(target);
        _pressTarget = target;
        _isClose = true;
        if (_clickable != null && !CanBeMeant(_clickable))
        {
            _clickable = null;
            return;
        }
        _lastPressed = (_clickable, _world.Clock.RealTime);
        // Pressed buttons shrink.
        _pressPlace = _clickable is RectNode rect && rect.Get<SpansWindow>() == null ? _world.Cameras.Main!.WorldToScreen(rect.WorldBounds) : default;
        _pressed = Listener<IPointerDown>(target) ?? _clickable;
        Send<IPointerDown>(_pressed, static (c, e) => c.OnPointerDown(e));
    }

    private bool CanBeMeant(Node clickable)
    {
        var now = _world.Clock.RealTime;
        var isRepeated = clickable == _lastPressed.Node && now - _lastPressed.Time < SecondsToRepeat;
        return WindowChanges.LetClick(clickable, _pressPoint, pause: now - _lastPressTime, isRepeated);
    }

    private void Drag()
    {
        if (_dragged == null && !TryBeginDrag())
            return;
        Send<IPointerDrag>(_dragged, static (c, e) => c.OnDrag(e));
    }

    private bool TryBeginDrag()
    {
        var way = _event.Position - _event.PressPosition;
        if (!_isClose || way.Length() < DragThreshold)
            return false;
        _isClose = false;
        _dragged = Follower(way) ?? Listener<IPointerDrag>(_pressTarget);
        if (_dragged == null)
            return false;
        if (_pressed != _dragged)
            Cancel();
        Send<IPointerDrag>(_dragged, static (c, e) => c.OnDragBegin(e));
        return true;
    }

    /// <summary>The nearest element that moves in the direction of the drag.</summary>
    private Node? Follower(Vector2 way)
    {
        for (var at = Listener<IPointerDrag>(_pressTarget); at != null; at = Listener<IPointerDrag>(at.Parent))
        {
            if (at.Get<IPointerDrag>()!.Follows(way))
                return at;
        }
        return null;
    }

    private void Escape()
    {
        Node? topmost = null;
        foreach (var key in EscapeKeys)
        {
            if (Reach.Find(key.Node).Obstacle == null && (topmost == null || _order.Compare(key.Node, topmost) > 0))
                topmost = key.Node;
        }
        Click(topmost, default);
        _spot = null;
    }

    /// <summary>The press became a drag of something around it, so it is no click.</summary>
    private void Cancel()
    {
        _clickable = null;
        Send<IPointerUp>(_pressed, static (c, e) => c.OnPointerUp(e));
        _pressed = null;
    }

    private void Release()
    {
        var (pressed, clickable, dragged) = (_pressed, _clickable, _dragged);
        (_pressed, _clickable, _dragged, _pressTarget) = (null, null, null, null);
        Send<IPointerUp>(pressed, static (c, e) => c.OnPointerUp(e));
        if (clickable != null && (clickable == Listener<IPointerClick>(_event.Target) || HasShrunkAway(clickable)))
            Click(clickable, _pressPlace);
        Send<IPointerDrag>(dragged, static (c, e) => c.OnDragEnd(e));
    }

    private void Click(Node? node, Bounds place)
    {
        // A button that acts when it is pressed has done so before.
        if (node?.Get<Button>() is not { IsHeard: false })
            _lastClick = (place, _world.Clock.RealTime);
        Send<IPointerClick>(node, static (c, e) => c.OnPointerClick(e));
    }

    /// <summary>Pressed buttons shrink. Who pressed one at its rim and held still has clicked it all the same, if nothing has come above it.</summary>
    private bool HasShrunkAway(Node clickable) =>
        Exists(clickable)
        && (_event.Position - _event.PressPosition).Length() < DragThreshold
        && (_event.Target == null || _order.Compare(_event.Target, clickable) < 0);

    private void Send<T>(Node? node, Action<T, PointerEvent> call) where T : class
    {
        if (!Exists(node) || !node.IsActive)
            return;
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is not { Enabled: true } component || component is not T listener)
                continue;
            try
            {
                call(listener, _event);
            }
            catch (Exception error)
            {
                _world.Log.Error($"{component} failed at a pointer event", error);
            }
        }
    }
}
