namespace Engine;

/// <summary>A component that belongs on a <see cref="RectNode"/>.</summary>
public abstract class UiComponent : Component
{
    public RectNode Rect => (RectNode)Node;

    /// <summary>For setters whose value bears on the layout.</summary>
    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkLayout();
    }

    protected void MarkLayout()
    {
        if (HasNode && Node is RectNode { IsLive: true } rect)
            World.Layout.Mark(rect);
    }

    private protected override void OnAttached()
    {
        if (Node is not RectNode)
            throw new InvalidOperationException($"{GetType().Name} needs a {nameof(RectNode)}, which {Node.Name} is not.");
    }
}
