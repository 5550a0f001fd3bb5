/*
 * Builds the popup that asks the player to rate the game, with a hero picture, a row of stars, a
 * confirm button and a close button. RateUsPanel makes the stars first and gives them to a
 * StarsBar, then passes that bar and both buttons to the panel component.
 */
using Zorvel.Content.Ui;
using Zorvel.Meta;
using Zorvel.Services;

namespace Zorvel.Content.Templates;

/// <summary>The hero asks for stars.</summary>
[Catalog]
public static class RateUsLayout
{
    private const int Stars = 5;

    public static RectNode RateUsPanel(World world)
    {
        var kit = Kit.Of(world);
        // Stars are numbered from 1 to 5. The list is stored once, and the row takes its children
        // from it, so the bar and the screen share the same items.
        var stars = new StarsBar { Stars = [.. Enumerable.Range(1, Stars).Select(number => Star(kit, number))] };
        var row = new RectNode("Stars") { stars, new RowGroup { Spacing = 4, ChildAlignment = Anchor.Middle }, stars.Stars.Select(static star => star.Rect) };
        var rate = kit.Switchable("Rate", Localization.MainUI.CONFIRM, 560, 160, ButtonLook.Go);
        var hero = new RectNode("Hero") { kit.Drawing("avatars/avatar-1") }.Sized(230, 230);
        var window = Popups.Window(
            kit, 900, Localization.RateUs.RATE_US, out var close,
            hero.Pinned(Anchor.Top, 0, -56),
            kit.Words(Localization.RateUs.HAVING_FUN, 52, Anchor.Middle).Sized(780, 70).Pinned(Anchor.Top, 0, -310),
            row.Sized(780, 150).Pinned(Anchor.Top, 0, -410),
            rate.Rect.Pinned(Anchor.Bottom, 0, 30));
        close.ShowDuration = 0.3f;
        return Popups.Over(window, new RateUsPanel { ShowDuration = 0.25f, Stars = stars, RateButton = rate, CloseButton = close });
    }

    private static StarItem Star(Kit kit, int number)
    {
        // The full star starts at scale 0, so only the empty one is seen until something scales it
        // up. It is listed after the empty star and is slightly larger, 150 against 140, to cover
        // it.
        var star = new StarItem { Full = kit.Icon("star", 150).Scaled(0) };
        _ = new RectNode($"Star {number}") { new Image(), new Button(), star, kit.Icon("star-empty", 140), star.Full }.Sized(150, 150);
        return star;
    }
}
