using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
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
        var stars = new StarsBar { Stars = [.. Enumerable.Range(1, Stars).Select(number => Star(kit, number))] };
        var row = new RectNode("Stars") { stars, new RowGroup { Spacing = 4, ChildAlignment = Anchor.Middle } }.Sized(780, 150);
        foreach (var star in stars.Stars)
            row.Add(star.Rect);
        var rate = kit.Switchable("Rate", Localization.MainUI.CONFIRM, 560, 160, ButtonLook.Go);
        var close = kit.CloseButton().With(out DefaultButton closeButton);
        closeButton.ShowDuration = 0.3f;
        var hero = new RectNode("Hero") { new Image { Sprite = world.Drawings["avatars/avatar-1"].Whole, IsRayCastTarget = false } }.Sized(230, 230);
        var window = Popups.Window(
            kit, 900, out var title, close,
            hero.Pinned(Anchor.Top, 0, -56),
            kit.Words(Localization.RateUs.HAVING_FUN, 52, Anchor.Middle).Sized(780, 70).Pinned(Anchor.Top, 0, -310),
            row.Pinned(Anchor.Top, 0, -410),
            rate.Rect.Pinned(Anchor.Bottom, 0, 30));
        title.Node.Add(new Translation(Localization.RateUs.RATE_US));
        return Popups.Over(window, new RateUsPanel
        {
            ShowDuration = 0.25f, BumpScale = true, BumpScaleTarget = window, Stars = stars, RateButton = rate, CloseButton = closeButton,
        });
    }

    private static StarItem Star(Kit kit, int number)
    {
        var star = new StarItem { Full = kit.Icon("star", 150).Scaled(0) };
        _ = new RectNode($"Star {number}") { new Image(), new Button(), star, kit.Icon("star-empty", 140), star.Full }.Sized(150, 150);
        return star;
    }
}
