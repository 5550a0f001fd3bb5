/*
 * Builds the window in which the opened portal shows its finds. Window gathers the texts and
 * buttons, Stage builds the gate with a fixed stock of sleeping LootViews, and PortalLayout
 * supplies the gate, the level bar and the roll buttons that the shop card has too.
 * LootBoxRewardWindow and LootReveal receive references to these parts and drive them later. A
 * single flash graphic is shared: Stage gives it to the reveal, while Window places it over the
 * rest.
 */
using System.Numerics;
using Zorvel.Content.Loading;
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Shop.Portals;
using Zorvel.Ui.Counters;

namespace Zorvel.Content.Templates;

/// <summary>The window in which the portal spits out its loot.</summary>
internal static class LootLayout
{
    /// <summary>
    /// The gate, the ray wheel and the glow behind it take their height from this, so they move
    /// together.
    /// </summary>
    private const float SwirlHeight = 530;
    private const float LootHeight = -125;

    public static LootBoxRewardWindow Window(World world, Kit kit)
    {
        // Starts fully transparent and takes no ray casts; it spans the whole window as the last
        // of the contents and would otherwise catch the clicks meant for the buttons.
        var flash = new PlainArea { Color = Color.White.WithAlpha(0), IsRayCastTarget = false };
        var reveal = Stage(world, kit, flash);
        var skip = Kit.Everywhere("Skip reveal").With(out DefaultButton skipButton);
        var close = kit.CloseButton().Pinned(Anchor.TopRight, -24, -20).With(out DefaultButton closeButton);
        close.Name = "Close portal";
        var heading = kit.Ribbon("", out var title).Sized(690, 124).Pinned(Anchor.Top, 66, -18);
        var more = kit.Title("", 54, out var moreText, Kit.Yellow).Sized(900, 64).At(0, -552);
        var rarity = kit.Title("", 92, out var rarityText).Sized(900, 110).At(0, -440);
        var surplus = Surplus(kit, out var surplusText).At(0, 366);
        var window = new LootBoxRewardWindow
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, CloseButtons = [closeButton], Title = title, Reveal = reveal, SkipAnimationButton = skipButton,
            RollButtons = PortalLayout.Buttons(kit, "Reroll"), ProgressView = PortalLayout.Progress(kit), MoreText = moreText, RarityText = rarityText,
            SurplusText = surplusText,
        };
        // The order is the stacking order: the night comes first as the backdrop. The skip button
        // fills everything, so the heading, the gems, the close button and the roll buttons come
        // after it to stay within reach.
        PortalLayout.Cover(
            "Loot", window,
            Night(kit), reveal.Node, more, rarity, surplus, skip, heading, Gems(kit).Pinned(Anchor.TopLeft, 24, -36), close,
            window.ProgressView.Rect.Pinned(Anchor.Bottom, 0, 280), window.RollButtons.Rect.Pinned(Anchor.Bottom, 0, 50),
            new RectNode("Flash") { new SpansWindow(), flash }.Filling());
        return window;
    }

    private static RectNode Surplus(Kit kit, out Label text)
    {
        var words = kit.Title("", 40, out text).Filling(40, 18, 40, 26);
        text.Wraps = true;
        return new RectNode("Surplus") { kit.Sheet("strip"), words }.Sized(980, 160).Asleep();
    }

    private static RectNode Night(Kit kit) => new RectNode("Night")
    {
        Kit.Cloth("241A55"),
        kit.RayWheel("8E74FF", 0.32f, 1900, 3, fillsWindow: true).At(0, SwirlHeight),
        kit.Glow("C77DFF", 1700, 0.55f).At(0, SwirlHeight),
    }.Filling();

    private static LootReveal Stage(World world, Kit kit, Graphic flash)
    {
        // The views are made up front and collected at once, so the heap below gets the very nodes
        // whose views the reveal holds. Their number caps how many finds can be on show together.
        var reveal = new LootReveal
        {
            Gate = PortalLayout.Gate(world, kit, 0.86f), Flash = flash,
            Views = [.. Enumerable.Range(0, LootRoller.MAX_DISPLAYED_VIEWS).Select(_ => View(world, kit))],
        };
        var heap = new RectNode("Heap") { reveal.Views.Select(static view => view.Node) }.Sized(0, 0).At(0, LootHeight);
        // The gate stands at 530 - 236 = 294. Stage and heap have no size of their own, so the
        // positions within count from a single point.
        _ = new RectNode("Stage") { reveal, reveal.Gate.Rect.At(0, SwirlHeight - 236), heap }.Sized(0, 0);
        return reveal;
    }

    private static LootView View(World world, Kit kit)
    {
        var picture = kit.Piece();
        var (halo, rays, rim) = (Light("halo", 0.6f), Light("rays", 0.7f), kit.Coloured("slot-white", 2f, "FFFFFF").Filling(-12, -12, -12, -12));
        rays.Add(new Spinner(-30));
        var count = kit.Title("", 56, out var countText).Spanning(Anchor.BottomLeft, new(1, 0.34f), 8, 0, 8, 8);
        var (back, front) = (new LargePicture { Picture = picture.RarityBack }, new LargePicture { Picture = picture.Preview });
        // The halo, the rays and the rim make up one frame, handed over as a group so that they
        // can be switched or tinted together.
        var view = new LootView { Back = back, Picture = front, CountText = countText, BestFrame = [halo.Need<Image>(), rays.Need<Image>(), rim.Need<Image>()] };
        _ = new RectNode("Find") { view, back, front, halo, rays, rim, picture.Rect.Filling(), count }.Asleep();
        return view;

        // The reach is a share of the view's own size on each side: 0.6 spans from -0.6 to 1.6,
        // which is 2.2 times the view.
        RectNode Light(string drawing, float reach) =>
            new RectNode(drawing) { kit.Drawing($"effects/{drawing}") }
                .Spanning(new Vector2(-reach), new Vector2(1 + reach));
    }

    private static RectNode Gems(Kit kit)
    {
        var gems = kit.Counter("gem", "0", out var number);
        // The icon is looked up by the name that was given to the counter, so the two strings must
        // stay the same.
        gems.Add(new HardCurrencyCounter { Icon = gems.Find("gem")!, CountText = number });
        return gems;
    }
}
