namespace Engine;

/// <summary>A component that follows a press that moves.</summary>
public interface IPointerDrag
{
    void OnDragBegin(PointerEvent pointer)
    {
    }

    /// <summary>The event tells how far the pointer moved since the last call.</summary>
    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer)
    {
    }
}
