using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Services;

namespace Zorvel.Shop.Window;

/// <summary>Makes the pages, headings, shelves and cards of the shop.</summary>
public sealed class ShopFactory(ShopViewConfig views, Container container, ILocalization localization)
{
    public ShopTabLayout CreateTab(Node parent, string id, bool paginationEnabled)
    {
        var tab = container.Spawn<ShopTabLayout>(views.TabLayout, parent);
        tab.Node.Name = id;
        if (paginationEnabled)
            tab.SetupForPagination();
        return tab;
    }

    public ShopSectionLayout CreateSection(Node parent, ShopSection section)
    {
        var heading = container.Spawn<ShopSectionLayout>(views.SectionLayout, parent);
        heading.Id = section.Id;
        heading.Title.Text = Caption(section.LocalizationKey, section.Id);
        return heading;
    }

    public ShopLayoutBase? CreateLayout(Node parent, ShopMeta meta) =>
        views.Layouts.TryGetValue(meta.LayoutType, out var shelf) ? container.Spawn<ShopLayoutBase>(shelf, parent) : null;

    public IShopCard CreateItemsPortalView(Node parent) => container.Spawn(views.ShopPortalView, parent).Need<IShopCard>();

    /// <returns>None for a kind of product that has no card.</returns>
    public IShopCard? CreateCard(Node parent, ShopData product, ShopMeta meta)
    {
        if (!views.Cards.TryGetValue(product.Type, out var template))
            return null;
        var card = container.Spawn(meta.IsWidePack(product.Type) ? views.WidePack : template, parent).Need<IShopCard>();
        (card as ShopWareView)?.Initialize(product, meta, PlaceType.Pack);
        return card;
    }

    public string Caption(string key, string id) => key != "" && localization.Localize(key) is { Length: > 0 } text ? text : id;
}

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
