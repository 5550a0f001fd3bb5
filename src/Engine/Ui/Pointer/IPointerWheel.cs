namespace Engine;

/// <summary>A component that hears the mouse wheel while the pointer is over it.</summary>
public interface IPointerWheel
{
    void OnWheel(PointerEvent pointer);
}
