namespace Engine;

/// <summary>A cell that shows an item.</summary>
public abstract class CarouselCell<TData> : CarouselCell
{
    /// <summary>Called once, when the carousel is filled.</summary>
    public abstract void Refresh(TData data);
}
