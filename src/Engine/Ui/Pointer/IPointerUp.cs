namespace Engine;

/// <summary>A component that is called when a press that began here ends, wherever the pointer is then.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}
