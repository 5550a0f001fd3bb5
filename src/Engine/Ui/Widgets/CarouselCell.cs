namespace Engine;

/// <summary>One place of a carousel.</summary>
public abstract class CarouselCell : UiComponent
{
    public int Index { get; internal set; }

    /// <summary>Whether any of it lies inside the carousel.</summary>
    public bool IsVisible { get; private set; }

    protected virtual void OnVisibilityChanged(bool isVisible)
    {
    }

    internal void SetVisible(bool isVisible)
    {
        IsVisible = isVisible;
        OnVisibilityChanged(isVisible);
    }
}
