namespace Zorvel.Shop.Window;

/// <summary>The button of one of the shop's pages.</summary>
public sealed class ShopTabButtonView : PageDot
{
    public required Label Title { get; init; }

    public required Image Icon { get; init; }

    /// <summary>The mark of something free or affordable.</summary>
    public required Node Notification { get; init; }
}
