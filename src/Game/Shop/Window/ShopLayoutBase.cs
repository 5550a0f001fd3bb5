namespace Zorvel.Shop.Window;

/// <summary>A shelf: it arranges what is put on it.</summary>
public class ShopLayoutBase : UiComponent
{
    public required RectNode Parent { get; init; }

    public bool IsEmpty => !Parent.Children.Any(static child => child.ActiveSelf);
}
