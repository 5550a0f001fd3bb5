namespace Engine;

/// <summary>A component that is called when the pointer moved over the element, pressed or not.</summary>
public interface IPointerMove
{
    void OnPointerMove(PointerEvent pointer);
}
