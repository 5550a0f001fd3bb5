namespace Engine;

/// <summary>A component that is called when the pointer leaves the element, pressed or not.</summary>
public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}
