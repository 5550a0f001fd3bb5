using Zorvel.Config;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Widgets;

namespace Zorvel.Shop.Window;

/// <summary>Leads to a section of the shop. One that the layout lacks leads nowhere.</summary>
public sealed class ShopFocusHandler : Component
{
    private const float ScrollSeconds = 0.5f;

    /// <summary>The height in the page to which a heading glides.</summary>
    private const float HeadingAlignment = 0.85f;

    public required ShopWindow ShopWindow { get; init; }

    public required CarouselViewComponent Carousel { get; init; }

    public required BaseButton GemsButton { get; init; }

    public required BaseButton KeysButton { get; init; }

    public void GoKeys(bool tween) => Focus(ShopSections.Keys, tween);

    public void GoFuel(bool tween) => Focus(ShopSections.Fuel, tween);

    public void GoTickets(bool tween) => Focus(ShopSections.Tickets, tween);

    /// <summary>Its card is so tall that the buttons would be out of sight with the heading in the middle.</summary>
    public void GoPortal()
    {
        if (TurnTo(ShopSections.Portal, tween: false) is { Layouts: [var shelf, ..] } section)
            section.Tab.Scroll.FocusOnItem(shelf.Rect);
    }

    /// <summary>Also turns to the portal's page.</summary>
    public ScrollView? GetScrollPortal() => TurnTo(ShopSections.Portal, tween: false)?.Tab.Scroll;

    protected override void OnCreate()
    {
        GemsButton.OnClicked += () => GoGems(tween: true);
        KeysButton.OnClicked += () => GoKeys(tween: true);
    }

    private void GoGems(bool tween) => Focus(ShopSections.Gems, tween);

    private void Focus(string sectionId, bool tween)
    {
        if (TurnTo(sectionId, tween) is not { Tab.Scroll: var scroll, Section.Rect: var heading })
            return;
        World.Tweens.Kill(scroll);
        if (tween)
            scroll.TweenScroll(scroll.CalculateFocusedScrollPosition(heading, HeadingAlignment), ScrollSeconds).InRealTime();
        else
            scroll.FocusOnItem(heading);
    }

    private ShopViewData? TurnTo(string sectionId, bool tween)
    {
        if (ShopWindow.Stock.ViewData.FirstOrDefault(entry => entry.Section.Id == sectionId) is not { } found)
            return null;

        // A sleeping page has no measures, and this one is still on its way.
        found.Tab.Node.SetActive(true);
        World.Layout.Rebuild(found.Tab.Rect);
        Carousel.ScrollTo(found.Index, atOnce: !tween);
        return found;
    }
}
