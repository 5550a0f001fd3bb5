using System.Numerics;

namespace Engine;

/// <summary>Where the pointer is. One object serves all events, so take its values instead of keeping it.</summary>
public sealed class PointerEvent
{
    /// <summary>In pixels from the lower left corner.</summary>
    public Vector2 ScreenPosition { get; internal set; }

    /// <summary>In the world.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>How far it moved in the world since the last frame.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>Where the press began, in the world.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>Notches of the mouse wheel, above zero when it turns away from the player.</summary>
    public float Wheel { get; internal set; }

    /// <summary>The topmost element under the pointer.</summary>
    public Node? Target { get; internal set; }
}

/// <summary>A component that is called when a press on the element ends on it.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>A component that is called when the pointer is pressed on the element.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>A component that is called when a press that began here ends, wherever the pointer is then.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>A component that is called when the pointer leaves the element, pressed or not.</summary>
public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

/// <summary>A component that is called when the pointer moved over the element, pressed or not.</summary>
public interface IPointerMove
{
    void OnPointerMove(PointerEvent pointer);
}

/// <summary>A component that follows a press that moves.</summary>
public interface IPointerDrag
{
    /// <summary>Whether it moves in this direction; if not, something around it that does gets the drag.</summary>
    bool Follows(Vector2 way) => true;

    void OnDragBegin(PointerEvent pointer)
    {
    }

    /// <summary>The event tells how far the pointer moved since the last call.</summary>
    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer)
    {
    }
}

/// <summary>A component that hears the mouse wheel while the pointer is over it.</summary>
public interface IPointerWheel
{
    void OnWheel(PointerEvent pointer);
}
