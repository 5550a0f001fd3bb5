using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Offers;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Templates;

/// <summary>The row of offers in the workshop.</summary>
internal static class WorkshopOffersLayout
{
    private const float Top = 172;
    private const float CardWidth = ShopLayout.Width;
    private const float DotsHeight = 36;
    private const float Height = OfferCardSheet.Height + DotsHeight;

    /// <param name="shelf">Laid out as it is without offers.</param>
    public static WeaponLevelingPageOffers Row(World world, Kit kit, RectNode shelf)
    {
        var carousel = new CarouselViewComponent { CellSize = new(CardWidth, OfferCardSheet.Height), Spacing = 100 };
        var dots = new RectNode("Dots") { new RowGroup { ChildAlignment = Anchor.Middle }, new PageDots(carousel, () => Dot(kit)) };
        var view = new OffersCarouselView
        {
            Carousel = carousel, PaginationView = dots, LeftButton = Arrow(kit, "Previous offer", 180), RightButton = Arrow(kit, "Next offer", 0),
        };
        var offers = new WeaponLevelingPageOffers
        {
            Carousel = view, EvoPackCard = Narrow(EvoPackLayout.Card(world)), DailyCard = Narrow(DailyOfferLayout.Card(world)),
            Shelf = shelf, ShelfTop = (Top + Height - 8, -shelf.OffsetMax.Y),
        };
        _ = new RectNode("Offers")
        {
            offers, view, offers.EvoPackCard.Rect, offers.DailyCard.Rect,
            new RectNode("Carousel") { new SpansWindow(), new Image(), new RectClip(), carousel }.Filling(bottom: DotsHeight),
            dots.AlongBottom(DotsHeight).Asleep(),
            view.LeftButton.Rect.Pinned(Anchor.Left, 0, DotsHeight / 2), view.RightButton.Rect.Pinned(Anchor.Right, 0, DotsHeight / 2),
        }.Spanning(Anchor.TopLeft, Anchor.TopRight, top: Top, bottom: -Top - Height);
        return offers;

        static BaseOfferView Narrow(RectNode card) => card.Sized(CardWidth, OfferCardSheet.Height).Need<BaseOfferView>();
    }

    private static DefaultButton Arrow(Kit kit, string name, float turn)
    {
        var button = new DefaultButton();
        _ = new RectNode(name) { new Image(), button, kit.Icon("next", 76).Turned(turn) }.Sized(90, 200).Asleep();
        return button;
    }

    private static RectNode Dot(Kit kit)
    {
        var mark = Disc(kit, 16, Kit.Cream);
        return new RectNode("Dot") { new Image(), new PageDot { Mark = mark }, Disc(kit, 24, Kit.Plum), mark }.Sized(40, DotsHeight);
    }

    private static RectNode Disc(Kit kit, float size, string color) => kit.Coloured("milestone-dot", 1, color).Sized(size, size);
}
