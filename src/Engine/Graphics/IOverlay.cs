namespace Engine;

/// <summary>A component that writes over the finished picture, as counters for developers do.</summary>
public interface IOverlay
{
    void Draw(Overlay overlay);
}
