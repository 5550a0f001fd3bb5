/*
 * Builds the portal's card for the shop and the pieces it shares with the portal's windows. Card
 * is the entry point: it makes a gate, roll buttons and a level bar, has LootLayout and
 * ChancesLayout build their windows, and puts the lot on one node under a ShopPortalView.
 * LootLayout in turn calls Gate, Progress and Buttons for a second set of its own, so a change to
 * one of these shows in both places. The builders return a component, and callers place it through
 * its Rect.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Shop.Portals;

namespace Zorvel.Content.Templates;

/// <summary>The portal's card in the shop, and the parts that its window has too.</summary>
[Catalog]
public static class PortalLayout
{
    public static RectNode Card(World world)
    {
        var kit = Kit.Of(world);
        // An icon takes no part in ray casts by default here, so its image is made a target for
        // the button to receive clicks. The new name is the one to find it by.
        var info = kit.Icon("info", 104).Pinned(Anchor.TopRight, -42, -42).With(out DefaultButton infoButton);
        (info.Name, info.Need<Image>().IsRayCastTarget) = ("Chances", true);
        var view = new ShopPortalView
        {
            Gate = Gate(world, kit, 1.24f), RollButtons = Buttons(kit), ProgressView = Progress(kit), InfoButton = infoButton,
            RewardWindow = LootLayout.Window(world, kit), ChancesWindow = ChancesLayout.Window(kit),
        };
        var light = new RectNode("Light")
        {
            new RectClip(), kit.RayWheel("F6B5FF", 0.3f, 900, 3).At(0, 150), kit.Glow("F6B5FF", 1200, 0.5f).At(0, 150),
        };
        return new RectNode
        {
            kit.Sheet("card-keys", 1.2f), view,
            light.Filling(26, 30, 26, 46),
            view.Gate.Rect.Pinned(Anchor.Bottom, 0, 410),
            view.ProgressView.Rect.Pinned(Anchor.Bottom, 0, 286),
            view.RollButtons.Rect.Pinned(Anchor.Bottom, 0, 56),
            info, view.RewardWindow.Node, view.ChancesWindow.Node,
        }.Sized(ShopLayout.Width, 1200);
    }

    /// <summary>Its zero is where it stands.</summary>
    internal static PortalGate Gate(World world, Kit kit, float scale)
    {
        var body = kit.Figure("props/portal");
        var glow = kit.Glow("F6B5FF", 1000, 0);
        // The glow is centred on the swirl, so it follows if the figure's swirl is moved.
        glow.AnchoredPosition = Part("swirl").AnchoredPosition;
        body.Add(glow);
        var gate = new PortalGate
        {
            Body = body, Swirl = Part("swirl"), Beacon = Part("beacon"), Glow = glow.Need<Image>(),
            Lights = [Part("lights-a").Add<CanvasGroup>(), Part("lights-b").Add<CanvasGroup>()],
        };
        var shadow = new RectNode("Shadow") { kit.Drawing("effects/shadow") }.Sized(620, 90);
        _ = new RectNode("Portal") { gate, shadow, body }.Sized(0, 0).Scaled(scale);
        return gate;

        // The figure must hold swirl, beacon, lights-a and lights-b under just these names, and as
        // RectNodes, or the cast fails.
        RectNode Part(string name) => (RectNode)body.Find(name)!;
    }

    internal static LootBoxProgressView Progress(Kit kit)
    {
        var track = kit.Bar(0, out var bar).Filling(left: 210);
        track.Add(kit.Title("", 48, out var rolls).Filling(bottom: 4));
        // The level is centred 366 left of the middle of a 928 wide node, so it covers 0 to 196
        // from the left edge. The track starts at 210, which leaves a gap of 14.
        var level = kit.Title("", 66, out var levelText, Kit.Yellow).Sized(196, 80).Pinned(Anchor.Middle, -366);
        var view = new LootBoxProgressView { LevelText = levelText, ProgressText = rolls, Bar = bar };
        _ = new RectNode("Portal level") { view, track, level }.Sized(928, 76);
        return view;
    }

    /// <param name="verb">What scripts call them by, followed by the size.</param>
    internal static RollButtons Buttons(Kit kit, string verb = "Roll")
    {
        var buttons = new RollButtons { BuySmallButton = RollButton(kit, $"{verb} small"), BuyBigButton = RollButton(kit, $"{verb} big") };
        // Two buttons of 455 and the spacing of 18 fill the width of 928 exactly, so these numbers
        // have to change together.
        _ = new RectNode("Buttons")
        {
            buttons, new RowGroup { Spacing = 18, ChildAlignment = Anchor.Middle }, buttons.BuySmallButton.Rect, buttons.BuyBigButton.Rect,
        }.Sized(928, 200);
        return buttons;
    }

    /// <summary>Builds a window that covers the tabs too.</summary>
    internal static void Cover(string name, BaseWindow window, params IEnumerable<Node> contents)
    {
        // The window starts asleep and has to be shown by its own component. It must be on its
        // node before OverTabs is called, and callers reach that node through the window, as
        // nothing is returned.
        _ = new RectNode(name) { window, contents }.Filling().Asleep();
        window.OverTabs();
    }

    private static ShopPurchaseButton RollButton(Kit kit, string name)
    {
        var gem = kit.Icon("gem", 68);
        var (video, tickets) = kit.VideoOrTicket(68);
        // Price and ads take the same strip at the bottom of the offer. The ads start asleep, so a
        // fresh button shows its price.
        var price = Line("Price", gem, kit.Title("", 58, out var priceText));
        var ads = Line("Ads", video, tickets.Rect, kit.Title("", 58, out var counter)).Asleep();
        var offer = new RectNode("Offer") { kit.Title("", 62, out var rolls).AlongTop(74), price, ads }.Filling();
        var clock = kit.Clock(96).Asleep();
        var node = kit.BareButton(name, 455, 200, ButtonLook.Upgrade, null, offer, clock);
        // The coats are laid on the finished node, which is why the button component comes last.
        // It gets its parts sorted by state: the offer for rest, the clock for loading, the ads
        // with the video coat for payment by advert, and the locked coat for when it is off.
        var button = new ShopPurchaseButton
        {
            RollText = rolls, PriceGroup = price, PriceText = priceText, CurrencyIcon = gem.Need<Image>(), AdCounterText = counter,
            AdObjects = [ads, kit.Coat(node, ButtonLook.Video)], OffStateObjects = [kit.Coat(node, ButtonLook.Locked)],
            RewardLoaderStatesRoot = video, TicketsGroup = tickets, DefaultObjects = [offer], LoadingObjects = [clock],
        };
        node.Add(button);
        return button;
    }

    private static RectNode Line(string name, params IEnumerable<RectNode> parts) =>
        new RectNode(name) { new RowGroup { Spacing = 10, ControlsWidth = true, ChildAlignment = Anchor.Middle }, parts }.AlongBottom(70);
}
