using Zorvel.Data;

namespace Zorvel.Shop.Window;

/// <summary>The templates of which the shop is built.</summary>
public sealed class ShopViewConfig
{
    public required Template TabLayout { get; init; }

    public required Template SectionLayout { get; init; }

    /// <summary>The shelves, each with its way of arranging cards.</summary>
    public required IReadOnlyDictionary<ShopLayoutType, Template> Layouts { get; init; }

    /// <summary>The card of each kind of product.</summary>
    public required IReadOnlyDictionary<ShopType, Template> Cards { get; init; }

    /// <summary>The card of a pack that lies among the offers instead of in a grid.</summary>
    public required Template WidePack { get; init; }

    public required Template ShopPortalView { get; init; }
}
