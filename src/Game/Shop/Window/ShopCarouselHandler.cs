using Zorvel.Data;
using Zorvel.Shop.Store;
using Zorvel.Ui.Widgets;

namespace Zorvel.Shop.Window;

/// <summary>Turns the shop's pages, of which only those in sight are awake, and keeps the badges on their buttons.</summary>
public sealed class ShopCarouselHandler : UiComponent
{
    [Inject] private readonly ShopNotifyService _notifyService = null!;

    private ShopStock _stock = null!;

    public required CarouselViewComponent Carousel { get; init; }

    public required PageDots PaginationView { get; init; }

    /// <summary>The bar with the buttons.</summary>
    public required Node PaginationContent { get; init; }

    /// <summary>A page's button shows what most of its cards sell.</summary>
    public required Func<ShopType?, Sprite> IconOf { get; init; }

    private IEnumerable<ShopTabButtonView> Buttons => PaginationView.Dots.Cast<ShopTabButtonView>();

    public void Setup(ShopStock stock)
    {
        _stock = stock;
        Carousel.Draggable = stock.Pages.Count > 1;
        Carousel.CellSize = Rect.Size with { X = World.Screen.PictureUnits.X };
        Carousel.Setup(stock.Pages);
        Carousel.CellVisibilityChanged += OnCellVisibilityChanged;
        foreach (var cell in Carousel.Cells)
            OnCellVisibilityChanged(cell, cell.IsVisible);
        foreach (var button in Buttons)
            Name(button);
        PaginationContent.SetActive(stock.Pages.Count > 1);
    }

    public void RefreshNotifications()
    {
        foreach (var button in Buttons)
            button.Notification.SetActive(CardsOn(button.Index).Any(HasNews));
    }

    /// <summary>So that the shop does not open on bare shelves.</summary>
    public void LeaveEmptyPage()
    {
        var stocked = _stock.ViewData.Where(static entry => !entry.Tab.IsEmpty).Select(static entry => entry.Index).ToList();
        if (stocked.Count > 0 && !stocked.Contains(Carousel.ActiveCell))
            Carousel.ScrollTo(stocked[0], atOnce: true);
    }

    private void Name(ShopTabButtonView button)
    {
        var kinds = CardsOn(button.Index).GroupBy(static place => place.Product?.Type);
        var page = _stock.Pages[button.Index];
        (button.Node.Name, button.Title.Text) = ($"Page {page.Cell!.Name}", page.CellName);
        button.Icon.Sprite = IconOf(kinds.MaxBy(static kind => kind.Count()) is { } most ? most.Key : ShopType.None);
    }

    private IEnumerable<ShopCardPlace> CardsOn(int page) => _stock.Cards.Where(place => place.Page == page);

    private bool HasNews(ShopCardPlace place) =>
        place.Product is { } product ? product.IsReward() && _notifyService.IsFreeNotify(product.Type) : _notifyService.IsPortalNotify();

    private void OnCellVisibilityChanged(CarouselCell cell, bool isVisible) => _stock.Pages[cell.Index].Cell!.SetActive(isVisible);
}

/// <summary>The button of one of the shop's pages. A longer word asks for more of the bar.</summary>
public sealed class ShopTabButtonView : PageDot, IMeasured
{
    private const float WithoutWord = 300;

    public required Label Title { get; init; }

    public required Image Icon { get; init; }

    /// <summary>The mark of something free or affordable.</summary>
    public required Node Notification { get; init; }

    float IMeasured.PreferredSize(int axis) => axis == 0 ? WithoutWord + ((IMeasured)Title).PreferredSize(axis) : Rect.Size.Y;
}
