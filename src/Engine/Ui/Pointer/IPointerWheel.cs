namespace Engine;

/// <summary>A component that hears the mouse wheel while the pointer is over it.</summary>
public interface IPointerWheel
{
    /// <param name="pointer">Where the pointer is.</param>
    /// <param name="notches">Above zero when the wheel turns away from the player.</param>
    void OnWheel(PointerEvent pointer, float notches);
}
