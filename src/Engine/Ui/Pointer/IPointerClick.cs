namespace Engine;

/// <summary>A component that is called when a press on the element ends on it.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}
