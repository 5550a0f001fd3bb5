namespace Zorvel.Shop.Window;

/// <summary>A page of the shop, on which headings and shelves scroll.</summary>
public sealed class ShopTabLayout : ShopLayoutBase
{
    private const float PaginationPaddingBottom = 200;

    public required ScrollView Scroll { get; init; }

    /// <summary>Says that there is nothing to buy here at present.</summary>
    public required Node SoldOut { get; init; }

    /// <summary>Lets the last shelf scroll out from behind the buttons of the pages.</summary>
    public void SetupForPagination()
    {
        var column = Parent.Need<LayoutGroup>();
        column.Padding = column.Padding with { Bottom = column.Padding.Bottom + PaginationPaddingBottom };
    }
}

/// <summary>A shelf: it arranges what is put on it.</summary>
public class ShopLayoutBase : UiComponent
{
    public required RectNode Parent { get; init; }

    public bool IsEmpty => !Parent.Children.Any(static child => child.ActiveSelf);
}

/// <summary>The heading over the shelves of a section.</summary>
public sealed class ShopSectionLayout : UiComponent
{
    public required Label Title { get; init; }

    public string Id { get; set; } = "";
}
