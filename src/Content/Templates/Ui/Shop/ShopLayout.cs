using System.Numerics;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Window;
using Zorvel.Ui.Counters;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Templates;

/// <summary>The shop: counters over an awning, pages of shelves under it, and a row of buttons that turn them.</summary>
[Catalog]
public static class ShopLayout
{
    /// <summary>Of a shelf.</summary>
    public const float Width = 1020;

    private const float Margin = 30;
    private const float Gutter = 18;
    private const float CountersHeight = 132;
    private const float AwningHeight = 214;

    /// <summary>Eight of its nine scallops: their colours take turns.</summary>
    private const float AwningStep = 960;

    private const float ToolbarHeight = 196;
    private const float ButtonsHeight = 176;

    public static RectNode Tab(World world)
    {
        var content = new RectNode("Content")
        {
            new ColumnGroup { Spacing = 14, Padding = new Edges(Margin, AwningHeight - CountersHeight - 10, Margin, 14), ChildAlignment = Anchor.Top },
            new ContentFitter { Height = true },
        }.Sized(Width + 2 * Margin, 0).Pinned(Anchor.Top);
        var (scroll, counter, soldOut) = (new ScrollView(content), new CounterView(Kit.Of(world)), SoldOut(Kit.Of(world)));
        content.Add(counter);
        return new RectNode
        {
            scroll, new ShopTabLayout { Parent = content, Scroll = scroll, SoldOut = soldOut },
            Kit.Everywhere("Behind the shelves"), counter.Scene.Filling(bottom: ButtonsHeight + 8), content, soldOut,
        }.Filling();
    }

    public static RectNode Heading(World world)
    {
        var kit = Kit.Of(world);
        var text = kit.Title("", 58, out var title).Filling(90, 14, 90, 38);
        return new RectNode { kit.Sheet("ribbon"), new ShopSectionLayout { Title = title }, text }.Sized(800, 116);
    }

    public static RectNode Column(World world) => Shelf(new ColumnGroup { Spacing = 14, ChildAlignment = Anchor.Top });

    public static RectNode Grid(World world) =>
        Shelf(new GridLayout { CellSize = ShopWares.PackSize, Spacing = new Vector2(Gutter, 14), Limit = GridLimit.Columns, LimitCount = 3, ChildAlignment = Anchor.Top });

    internal static ShopPageDefinition Page(World world, Kit kit)
    {
        var carousel = new CarouselViewComponent();
        var dots = new PageDots(carousel, PageButton(kit));
        var bar = PageButtons(world, dots);
        var fuel = FuelLayout.Wallet(kit);
        var counters = Counters(kit, fuel, out var gems, out var keys);
        var overlay = new RectNode("Overlay").Filling();
        var window = new ShopWindow
        {
            Views = ShopCards.Views(world), Overlay = overlay, GroupHandler = new ShopGroupHandler { BossKeysCounter = keys.Node, FuelCounter = fuel },
            CarouselHandler = new ShopCarouselHandler { Carousel = carousel, PaginationView = dots, PaginationContent = bar, IconOf = PageIcons(world) },
        };
        var focus = new ShopFocusHandler { ShopWindow = window, Carousel = carousel, GemsButton = gems, KeysButton = keys };
        var page = new ShopPageDefinition { ShopWindow = window, ShopFocusHandler = focus };
        _ = new RectNode("Shop page")
        {
            new CanvasGroup(), page, window, focus,
            kit.Backdrop("back-shop"),
            new RectNode("Shelves") { new SpansWindow(), new RectClip(), carousel, window.CarouselHandler, window.GroupHandler }.Filling(top: CountersHeight, bottom: ToolbarHeight),
            new RectNode("Awning") { Wings.Repeated(world, "ui/awning", AwningStep), kit.Picture("awning").Filling() }.AlongTop(AwningHeight),
            Board(world, ToolbarHeight),
            bar,
            counters.AlongTop(104, Margin - 10),
            overlay,
        }.Filling();
        return page;
    }

    private static RectNode Shelf(LayoutGroup group)
    {
        var shelf = new RectNode { group, new ContentFitter { Height = true } }.Sized(Width, 0);
        shelf.Add(new ShopLayoutBase { Parent = shelf });
        return shelf;
    }

    /// <summary>What Granny Bolt says behind her counter.</summary>
    private static RectNode SoldOut(Kit kit)
    {
        var words = kit.Words(Localization.Shop.SOLD_OUT, 46, Anchor.Middle).Filling(50, 40, 50, 112);
        words.Need<Label>().Wraps = true;
        var bubble = new RectNode("Bubble") { kit.Sheet("speech", 1.2f), words }.Sized(600, 360).Pinned(Anchor.Bottom, 190, 830);
        return new RectNode("Sold out") { LessonLayout.Plays(LessonMotions.Entrance), bubble }.Filling().Asleep();
    }

    private static RectNode Counters(Kit kit, RectNode fuel, out DefaultButton gemsButton, out DefaultButton keysButton)
    {
        var gems = kit.Wallet("gem", out var gemsText, out gemsButton);
        var gem = gems.Find("gem")!;
        gem.Add(new FlightTarget { Bar = CoinBarType.hardCurrency, Page = PageId.Shop });
        gems.Add(new HardCurrencyCounter { Icon = gem, CountText = gemsText });
        var keys = kit.Wallet("key", out var keysText, out keysButton);
        keys.Add(new BossKeysCounterUI { Text = keysText });
        keys.Find("key")!.Add(new FlightTarget { Bar = CoinBarType.bossKey });
        return new RectNode("Counters")
        {
            new RowGroup { Spacing = 12, ChildAlignment = Anchor.Middle }, gems, keys, fuel, kit.TicketsCounter(PageId.Shop).Rect,
        };
    }

    /// <summary>The dark board behind which the shelves scroll away.</summary>
    private static RectNode Board(World world, float height) => new RectNode("Board")
    {
        Kit.Cloth("241F4A", "Wood"), new RectNode("Edge") { new PlainArea { Color = Color.Hex(Kit.Plum) } }.AlongTop(6), Wings.Mirrored(world, "shop/board-wing"),
    }.AlongBottom(height);

    private static RectNode PageButtons(World world, PageDots dots)
    {
        var bar = Board(world, ToolbarHeight + ButtonsHeight);
        var row = new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle };
        bar.Add(new RectNode("Page buttons") { row, dots }.AlongTop(ButtonsHeight + 8, 10));
        return bar;
    }

    private static Func<RectNode> PageButton(Kit kit)
    {
        // Asked for once beforehand, so that its drawings are loaded with the page.
        Build();
        return Build;

        RectNode Build()
        {
            var chosen = new RectNode("Chosen") { kit.Sheet("button-plain", 0.8f) }.Filling();
            var icon = kit.Icon("star", 80).Pinned(Anchor.Top, 0, -12);
            var name = kit.Title("", 30, out var title).Spanning(Anchor.BottomLeft, Anchor.BottomRight, 16, -58, 16, 20);
            var news = kit.Badge().Scaled(0.8f).Pinned(Anchor.TopRight, 4, 14).Asleep();
            return new RectNode("Page")
            {
                kit.Sheet("strip"),
                new ShopTabButtonView { Mark = chosen, Icon = icon.Need<Image>(), Title = title, Notification = news }, chosen, icon, name, news,
            }.Sized(165, 150);
        }
    }

    private static Func<ShopType?, Sprite> PageIcons(World world)
    {
        var (portal, offers) = (Icon("portal"), Icon("star"));
        var wares = new Dictionary<ShopType, Sprite>
        {
            [ShopType.GemsCurrency] = Icon("gem"), [ShopType.BossKeyCurrency] = Icon("key"),
            [ShopType.FuelCurrency] = Icon("fuel"), [ShopType.AdsTicketCurrency] = Icon("ticket"),
        };
        return sold => sold is { } type ? wares.GetValueOrDefault(type, offers) : portal;

        Sprite Icon(string name) => world.Drawings[$"ui/icon-{name}"].Whole;
    }
}

/// <summary>Fills the room that a column of shelves leaves below it: with the shop's counter and, where she fits, with Granny Bolt behind it.</summary>
internal sealed class CounterView : UiComponent, IResized
{
    /// <summary>From the floor to the top of what lies on it.</summary>
    private const float Height = 290;

    private const float Board = 84;
    private const float GrannyHeight = 450;
    private const float LeastScale = 0.8f;
    private const float Headroom = 34;

    private readonly RectNode _granny;
    private readonly RectNode _counter;

    public CounterView(Kit kit)
    {
        _granny = NarratorLayout.Granny(kit).Pinned(Anchor.Bottom, -34, Board - 10);
        _counter = kit.Wide("Counter", "props/counter").Sized(1080, 460).Pinned(Anchor.Bottom, 0, Height - 360);
        Scene = new RectNode("Counter scene") { _granny, _counter }.Filling();
    }

    public RectNode Scene { get; }

    public void OnResized()
    {
        var room = Scene.Size.Y - Rect.Size.Y + Rect.Need<LayoutGroup>().Padding.Bottom;
        _counter.SetActive(room >= Height);
        var scale = (room - Board - Headroom) / GrannyHeight;
        _granny.SetActive(scale >= LeastScale);
        _granny.Scaled(Math.Clamp(scale, LeastScale, 1.25f));
    }
}
