namespace Zorvel.Shop.Window;

/// <summary>The heading over the shelves of a section.</summary>
public sealed class ShopSectionLayout : UiComponent
{
    public required Label Title { get; init; }

    public string Id { get; set; } = "";
}
