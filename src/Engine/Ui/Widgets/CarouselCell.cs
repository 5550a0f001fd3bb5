namespace Engine;

/// <summary>One place of a carousel.</summary>
public abstract class CarouselCell : UiComponent
{
    public int Index { get; internal set; }

    /// <summary>Whether any of it lies inside the carousel.</summary>
    public bool IsVisible { get; internal set; }
}
