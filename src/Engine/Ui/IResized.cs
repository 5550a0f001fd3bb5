namespace Engine;

/// <summary>A component that hears when the rectangle of its node gets another size.</summary>
public interface IResized
{
    void OnResized();
}
