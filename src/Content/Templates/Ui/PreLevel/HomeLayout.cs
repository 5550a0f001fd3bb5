/*
 * Builds the home screen: five pages that fill the screen, and the toolbar that switches between
 * them. ZorvelPreLevelPanel makes the tabs and the pages and links them through PagesView; the
 * battle page is built here, while the other pages come from their own layouts. The small builders
 * below follow one pattern: they return the node for the caller to place and pass the component
 * out, so that BattlePage can hand it to its controller. Components have to sit on a node as well
 * as be referred to, which is why many appear twice.
 */
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Fuel;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Buttons;
using Zorvel.Ui.Counters;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Toolbar;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Templates;

/// <summary>The home screen with its toolbar.</summary>
[Catalog]
public static class HomeLayout
{
    /// <summary>
    /// The start button and its neighbours stand 214 above the bottom, which leaves 24 over a
    /// toolbar of this height.
    /// </summary>
    private const float TabsHeight = 190;
    private const float ButtonsHeight = 192;

    /// <summary>
    /// The order is the order on screen from left to right, and the count sets the width of a tab.
    /// Adding an entry narrows the others by itself.
    /// </summary>
    private static readonly (PageId Page, string Icon)[] Tabs =
    [
        (PageId.Inventory, "hero"), (PageId.Evolution, "weapon"), (PageId.Battle, "sword"), (PageId.Events, "skull"), (PageId.Shop, "shop"),
    ];

    public static RectNode ZorvelPreLevelPanel(World world)
    {
        var kit = Kit.Of(world);
        var toolbarGroup = new CanvasGroup();
        var toolbar = new ToolbarView { ToolbarButtons = [.. Tabs.Select((tab, place) => Tab(world, kit, tab.Page, tab.Icon, place))] };
        // Pages is an iterator, so it is collected once here. The nodes placed below are then
        // those of the same pages that PagesView holds.
        var pages = new PagesView { ToolbarView = toolbar, Pages = [.. Pages(world, kit)] };
        // The toolbar's group sits on the toolbar node but is also given to the panel, which can
        // thus fade the toolbar apart from the pages.
        return new RectNode
        {
            new IDComponent(),
            pages,
            new ZorvelPreLevelPanel { ShowDuration = 0.25f, HideDuration = 0.2f, PagesView = pages, ToolbarGroup = toolbarGroup },
            new RectNode("Pages") { pages.Pages.Select(static page => page.Rect) }.Filling(),
            new RectNode("Toolbar") { toolbarGroup, toolbar, toolbar.ToolbarButtons.Select(static tab => tab.Rect) }.AlongBottom(TabsHeight),
        }.Filling();
    }

    /// <summary>Each stands on a node that fills the screen. A tab without a page stays locked.</summary>
    private static IEnumerable<PageDefinition> Pages(World world, Kit kit)
    {
        // This order is not that of Tabs: the battle page is first here and third there. So do not
        // pair pages and tabs by index.
        yield return BattlePage(world, kit);
        yield return InventoryLayout.Page(world, kit);
        yield return WorkshopLayout.Page(world, kit);
        yield return EventsLayout.Page(world, kit);
        yield return ShopLayout.Page(world, kit);
    }

    private static BattlePageDefinition BattlePage(World world, Kit kit)
    {
        var group = new CanvasGroup();
        var start = StartButton(kit, out var startButton, FuelLayout.StartFace(kit));
        var level = LevelName(kit, out var levelName);
        var getCoins = GetCoins(kit, out var getCoinsButton);
        var backpack = Backpack(kit, out var backpackView);
        var drag = BlocksDragLayout.Build(world, kit, out var dragArea);
        var quest = DailyQuestLayout.Place();
        // Gets the parts that the builders above passed out, so those calls must come first.
        var controller = new BattlePageController
        {
            DailyQuestRoot = quest,
            CanvasGroup = group, StartButton = startButton, BlocksDragUI = dragArea, LevelNumberUI = levelName,
            GetCoinsRewardButton = getCoinsButton, BackpackPreLevelEffectView = backpackView,
        };
        // The definition has to stand on the page's root node, because the caller takes the page
        // from the definition's Rect.
        var definition = new BattlePageDefinition { PageController = controller };
        // Sized replaces the start button's own height of 236 with 192, to match the buttons on
        // either side.
        _ = new RectNode("Battle page")
        {
            group,
            controller,
            definition,
            quest,
            drag,
            AddBlock(kit),
            start.Sized(552, ButtonsHeight).Pinned(Anchor.Bottom, 0, 214),
            BoostersLayout.UpgradeEnergy(kit, 216, ButtonsHeight).Pinned(Anchor.BottomLeft, 30, 214),
            RoadmapLayout.MapButton(kit).Sized(216, ButtonsHeight).Pinned(Anchor.BottomRight, -30, 214),
            level.Pinned(Anchor.TopRight, -30, -1262),
            getCoins.Pinned(Anchor.TopRight, -14, -352),
            OfferButtonsLayout.Places(world),
            Counters(kit),
            backpack.Pinned(Anchor.Middle, 150, 60),
        }.Filling();
        return definition;
    }

    internal static RectNode Counters(Kit kit)
    {
        // The coins cover 24 to 294 from the left, so 26 units remain before the gems at 320.
        var coins = kit.Counter("coin", "0", out var coinsText).Sized(270, 72);
        coins.Add(new GeneralCoinsCounterUI { Text = coinsText });
        // The target is put on the icon and not on the counter, so flying coins have the icon's
        // position to aim for.
        coins.Find("coin")!.Add(new FlightTarget { Bar = CoinBarType.general });
        var gems = kit.Counter("gem", "0", out var gemsText);
        var gem = gems.Find("gem")!;
        gem.Add(new FlightTarget { Bar = CoinBarType.hardCurrency, Page = PageId.Battle });
        var gemsCounter = new HardCurrencyCounter { Icon = gem, CountText = gemsText };
        gems.Add(gemsCounter);
        // A node around the gems that fills the strip. The observer below refers to this one, so
        // it can be switched without touching the counter inside.
        var gemsPlace = new RectNode("Gems") { gems.Pinned(Anchor.TopLeft, 320, -36) }.Filling();
        var ticketsCounter = kit.TicketsCounter(PageId.Battle);
        // Tickets take the very place of the gems and start asleep. The resolver below knows both
        // counters; showing the two together would make them overlap.
        var tickets = ticketsCounter.Rect.Asleep();
        var settings = kit.IconButton("settings").With(out DefaultButton settingsButton);
        settings.Add(new SettingButtonsManager { DefaultButton = settingsButton });
        settings.Add(ExperienceLayout.Badge(kit).Pinned(Anchor.TopRight, -126, -6));
        MailLayout.AddBadge(kit, settings);
        return new RectNode("Counters")
        {
            new BattlePageCurrenciesResolver { HardCurrencyCounter = gemsCounter, TicketsCounterUI = ticketsCounter },
            coins.Pinned(Anchor.TopLeft, 24, -36),
            new HardCurrencyObserver { HardCurrencyCounter = gemsPlace },
            gemsPlace,
            tickets.Pinned(Anchor.TopLeft, 320, -36),
            settings.Pinned(Anchor.TopRight, -24, -24),
        }.AlongTop(140);
    }

    internal static RectNode StartButton(Kit kit, out StartButton button, (FuelUIComponent Tank, Label Title)? fuelFace = null)
    {
        var start = kit.BareButton(
            "Start", 552, 236, ButtonLook.Go, null,
            kit.Title("", 96, out var title).Filling(12, 0, 12));
        // With a fuel face, the tank becomes a sibling of the title. Without one the button has
        // its title alone, and StartButton receives null for the face.
        if (fuelFace is { } face)
            title.Node.Parent!.Add(face.Tank.Rect);
        // Glints must get the same Shine that is added to the button, so keep it in one variable.
        var shine = new Shine { Width = 0.2f, Color = Color.White.WithAlpha(0.22f) };
        start.Add(shine);
        start.Add(new Glints(shine));
        start.Add(button = new StartButton { ButtonTitle = title, FuelFace = fuelFace });
        return start;
    }

    /// <summary>On the road, before the tower.</summary>
    private static RectNode LevelName(Kit kit, out LevelNumberUI level)
    {
        var name = kit.Title("", 52, out var nameText, alignment: Anchor.BottomRight).AlongTop(64);
        var difficulty = kit.Title("", 38, out var difficultyText, Kit.Gold, Anchor.BottomRight).AlongBottom(48);
        // NumText gets the lower, golden label for the difficulty, whatever its name suggests. The
        // two lines, 64 and 48 high, fill the node's 112 exactly.
        level = new LevelNumberUI { LvlNameText = nameText, NumText = difficultyText };
        return new RectNode("Level name") { level, name, difficulty }.Sized(524, 112);
    }

    internal static RectNode AddBlock(Kit kit)
    {
        var ware = kit.Ware("Add block", 222, 104, pointsLeft: true, null, "block");
        var window = new DefaultWindow { ShowDuration = 0.2f, HideDuration = 0.15f };
        ware.Button.Add(new AddBlockButton
        {
            PriceText = ware.Price, Window = window, OnStateObjects = ware.Affordable, OffStateObjects = ware.Dear,
            ButtonSound = UISoundType.BlockBuilt,
        });
        // The node is a mere point that BesideTheHero can position; the button hangs 335 to its
        // side and moves with it. The window sits on the node too, so it governs the button as a
        // child.
        return new RectNode("New floor")
        {
            window, new BesideTheHero { Offset = new(0, 0.7f) }, ware.Button.Pinned(Anchor.Middle, 335, 0),
        }.Sized(0, 0);
    }

    /// <summary>Violet, since it costs a video.</summary>
    internal static RectNode GetCoins(Kit kit, out GetCoinsRewardButton button)
    {
        var (video, tickets) = kit.VideoOrTicket(92);
        var amount = kit.PriceLine(36, null, out var coins).AlongBottom(52);
        var loading = new RectNode("Loading") { kit.Clock(80).Pinned(Anchor.Middle) }.Filling().Asleep();
        // Video and tickets share one place, as either can stand for the cost. The loading clock
        // fills the same area as the offer and starts asleep.
        var offer = new RectNode("Offer") { amount, video.Pinned(Anchor.Top, 0, 6), tickets.Rect.Pinned(Anchor.Top, 0, 6) }.Filling();
        var resting = kit.RestingLook(out var time);
        var timer = new CooldownTimer { RemainingTime = time, ShowDuration = 0.2f, HideDuration = 0.2f };
        resting.Add(timer);
        var node = kit.BareButton("Get coins", 150, 176, ButtonLook.Video, null, new RectNode("Content") { offer, loading }.Filling(-20, -4, -20, -8));
        // The resting look goes on the button itself, not into Content, so it is free of Content's
        // insets.
        node.Add(resting);
        node.Add(button = new GetCoinsRewardButton
        {
            RewardLoaderStatesRoot = video, TicketsGroup = tickets, CoinsText = coins, CooldownTimer = timer,
            DefaultObjects = [offer], LoadingObjects = [loading], TimerOnObjects = [resting], ShowAfterCoins = 60, DefaultAmount = 30,
        });
        // A default place. BattlePage pins the node again, at -14 and -352, and that later call
        // counts there.
        return node.Pinned(Anchor.TopRight, -24, -172);
    }

    private static RectNode Backpack(Kit kit, out BackpackPreLevelEffectView view)
    {
        // Invisible through its alpha and not through sleep, so the node is awake from the start.
        // It must not block ray casts, or it would swallow clicks in the middle of the page.
        var (group, animation) = (new CanvasGroup { Alpha = 0, BlocksRayCasts = false }, new ClipPlayer { Clips = ScreenMotions.Backpack });
        var pack = new RectNode("Pack") { kit.Icon("backpack", 300), kit.Title("", 90, out var count, Kit.Gold).Pinned(Anchor.Bottom, 0, -30) }.Sized(300, 300);
        view = new BackpackPreLevelEffectView { CanvasGroup = group, Animation = animation, Count = count };
        return new RectNode("Backpack") { group, animation, view, pack }.Sized(300, 300);
    }

    private static ToolbarItemBehaviour Tab(World world, Kit kit, PageId page, string icon, int place)
    {
        var back = kit.Sheet("tab");
        var button = new Button();
        var glow = kit.Drawing("effects/halo", "FFE27A");
        var picture = kit.Icon(icon, 88).Pinned(Anchor.Bottom, 0, 62);
        var padlock = kit.Icon("lock", 84).Pinned(Anchor.Middle, 0, -20).Asleep();
        // Both anchors lie on the bottom edge, so the insets alone give the height: the name runs
        // from 16 to 60 above that edge.
        var name = kit.Title("", 34, out var nameText).Spanning(Anchor.BottomLeft, Anchor.BottomRight, 12, -60, 12, 16);
        var news = kit.Badge().Pinned(Anchor.TopRight, -6, -30).Asleep();
        // The resting sprite is read from the sheet as built, so the tab can return to it after
        // wearing the selected one. Padlock and notification start asleep.
        var item = new ToolbarItemBehaviour
        {
            PageId = page, Button = button, BackImage = back, DefaultSprite = back.Sprite!, SelectedSprite = world.Drawings["ui/tab-active"].Whole,
            TabIcon = picture, LockIcon = padlock, ToolBarName = nameText, Notification = news, IconGlow = glow,
        };
        // Place 2 of 5 spans 0.4 to 0.6 of the toolbar. The cast and the 1f keep the division from
        // being one of whole numbers, which would give 0.
        _ = new RectNode($"Tab {page}")
        {
            back, button, item, new RectNode("Glow") { glow }.Sized(240, 240), picture, padlock, name, news,
        }.Spanning(new((float)place / Tabs.Length, 0), new((place + 1f) / Tabs.Length, 1));
        return item;
    }
}
