using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Ui.Widgets;

namespace Zorvel.Shop.Window;

/// <summary>Fills the shop as the layout table says, once, and knows where everything lies.</summary>
public sealed class ShopStock(ShopFactory factory, IConfigService config)
{
    private readonly List<CarouselData> _pages = [];
    private readonly List<ShopViewData> _viewData = [];
    private readonly List<ShopCardPlace> _cards = [];

    public IReadOnlyList<CarouselData> Pages => _pages;

    public IReadOnlyList<ShopViewData> ViewData => _viewData;

    public IReadOnlyList<ShopCardPlace> Cards => _cards;

    public void Fill(Node content)
    {
        var layout = config.ShopMetaConfig;
        if (config.ShopParam.TabsType == 0)
        {
            AddPage(factory.CreateTab(content, "all", paginationEnabled: false), "", layout.AllSections());
            return;
        }
        foreach (var tab in layout.Tabs)
            AddPage(factory.CreateTab(content, tab.Id, paginationEnabled: true), factory.Caption(tab.LocalizationKey, tab.Id), tab.Sections);
    }

    private void AddPage(ShopTabLayout tab, string name, IEnumerable<ShopSection> sections)
    {
        var page = _pages.Count;
        _pages.Add(new CarouselData(page, name, FillIn: true, tab.Rect));
        foreach (var section in sections)
            _viewData.Add(new ShopViewData(page, tab, factory.CreateSection(tab.Parent, section), CreateShelves(section, tab, page)));
    }

    /// <summary>Rows that follow each other with the same arrangement share a shelf.</summary>
    private List<ShopLayoutBase> CreateShelves(ShopSection section, ShopTabLayout tab, int page)
    {
        var shelves = new List<ShopLayoutBase>();
        var arrangement = ShopLayoutType.None;
        foreach (var row in section.Data)
        {
            if (row.LayoutType != arrangement && factory.CreateLayout(tab.Parent, row) is { } shelf)
            {
                shelves.Add(shelf);
                arrangement = row.LayoutType;
            }
            if (shelves.Count > 0)
                AddCard(row, shelves[^1].Parent, page);
        }
        return shelves;
    }

    private void AddCard(ShopMeta row, Node shelf, int page)
    {
        if (row.LayoutType == ShopLayoutType.PortalLayout)
            Keep(factory.CreateItemsPortalView(shelf), null);
        else if (config.ShopProductsConfig.GetData(row.ProductId) is { } product && IsOnSale(product.Type) && !IsSecondOffer(product.Type))
            Keep(factory.CreateCard(shelf, product, row), product);

        void Keep(IShopCard? card, ShopData? sold)
        {
            if (card != null)
                _cards.Add(new ShopCardPlace(card, sold, page));
        }
    }

    private bool IsOnSale(ShopType type) => type switch
    {
        ShopType.FuelCurrency or ShopType.FuelOffer or ShopType.RewardFuel => config.FuelEnabled,
        ShopType.AdsTicketCurrency or ShopType.NoAdsTicketsOffer or ShopType.TicketsOffer => config.AdsTicketsEnabled,
        _ => true,
    };

    /// <summary>An offer's one card shows whichever of its products is due.</summary>
    private bool IsSecondOffer(ShopType type) =>
        type.Layout() == ShopLayoutType.VerticalOfferLayout && _cards.Exists(place => place.Product?.Type == type);
}

/// <summary>Where a section of the shop stands, and its shelves.</summary>
/// <param name="Index">Of its page.</param>
public sealed record ShopViewData(int Index, ShopTabLayout Tab, ShopSectionLayout Section, IReadOnlyList<ShopLayoutBase> Layouts);

/// <summary>A card, what it was put up for, and the page on which it lies.</summary>
/// <param name="Product">None for the portal.</param>
public sealed record ShopCardPlace(IShopCard Card, ShopData? Product, int Page);
