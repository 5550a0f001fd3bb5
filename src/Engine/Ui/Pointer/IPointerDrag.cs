using System.Numerics;

namespace Engine;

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
