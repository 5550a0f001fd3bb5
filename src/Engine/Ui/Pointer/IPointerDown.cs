namespace Engine;

/// <summary>A component that is called when the pointer is pressed on the element.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}
