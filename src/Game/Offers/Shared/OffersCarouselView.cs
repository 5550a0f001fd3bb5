using Zorvel.Framework.Ui;
using Zorvel.Ui.Widgets;

namespace Zorvel.Offers;

/// <summary>Pages through the cards of offers. A single one has neither arrows nor dots.</summary>
public sealed class OffersCarouselView : UiComponent
{
    private List<RectNode> _views = [];

    public required CarouselViewComponent Carousel { get; init; }

    public required Node PaginationView { get; init; }

    public required BaseButton LeftButton { get; init; }

    public required BaseButton RightButton { get; init; }

    /// <summary>Stays on its page if the cards are the same. Those that it loses remain its children.</summary>
    public void Setup(List<RectNode> views)
    {
        if (views.SequenceEqual(_views))
            return;
        // They would be destroyed with their cells.
        _views.ForEach(view => view.SetParent(Node));
        _views = views;
        Carousel.Setup(views.Select(static (view, index) => new CarouselData(index, "", FillIn: false, view)));
        Carousel.Draggable = views.Count > 1;
        PaginationView.SetActive(views.Count > 1);
        ShowArrows(0);
    }

    protected override void OnCreate()
    {
        LeftButton.OnClicked += Carousel.ScrollToPrevious;
        RightButton.OnClicked += Carousel.ScrollToNext;
        Carousel.ActiveCellChanged += ShowArrows;
    }

    private void ShowArrows(int index)
    {
        LeftButton.Node.SetActive(index > 0);
        RightButton.Node.SetActive(index + 1 < _views.Count);
    }
}
