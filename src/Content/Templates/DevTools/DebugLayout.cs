/*
 * Builds the node trees of the developers' overlays: a button with a tabbed menu, a profiler
 * read-out and a log window. ConfigOf registers each builder as a template of the world's assets.
 * DebugRoot gives its button, the menu from Menu and an empty overlay node to one controller,
 * while Console ties its own buttons to a LogConsole. The menu and the log window both get their
 * title bar from Header and their pieces from DebugLook. Every canvas takes its depth from the
 * constant Order, so the overlays keep their places among themselves when it is changed.
 */
using Zorvel.Content.Loading;
using Zorvel.Content.Ui;
using Zorvel.DevTools;

namespace Zorvel.Content.Templates.DevTools;

/// <summary>What developers see over the game.</summary>
[Catalog]
public static class DebugLayout
{
    /// <summary>Above the game's panels, below the screen of the overrides. A lesson's cross and the call for a rating top everything.</summary>
    private const int Order = 20004;

    private const float TabHeight = 72;
    private const float Gap = 6;

    public static InGameDebugConfig ConfigOf(World world) => new()
    {
        DebugRoot = world.Assets.Template(DebugRoot), Profiler = world.Assets.Template(Profiler), Console = world.Assets.Template(Console),
        Configuration = AssetReference.To(ConfigurationScreen.Configuration),
    };

    public static Node DebugRoot(World world)
    {
        var look = new DebugLook(world);
        var button = look.Button("DEV", null, DebugLook.Ground).Sized(110, 70).Pinned(Anchor.Right, 0, 20).Asleep();
        var overlay = new RectNode("Overlay").Filling();
        var menu = Menu(world, look);
        return new RectNode("DebugRoot")
        {
            new Canvas { Order = Order },
            new RayCaster(),
            new DebugRootController { DebugButton = button.Need<Button>(), Menu = menu, OverlayRoot = overlay },
            button,
            menu.Node.Asleep(),
            overlay,
        };
    }

    public static Node Profiler(World world)
    {
        var text = Kit.Of(world).Text("", 30, out var label, "FFFFFF").Filling(20, 14, 14, 14);
        label.Alignment = Anchor.TopLeft;
        var ground = new PlainArea { Color = Color.Hex("000000E0") };
        // One step below the DEV button and its menu, so an open menu covers the report.
        return new RectNode("Profiler")
        {
            new Canvas { Order = Order - 1 }, new ProfilerStats(label), new RectNode("Report") { ground, text }.Sized(620, 570).Pinned(Anchor.TopLeft, 20, -340),
        };
    }

    public static Node Console(World world)
    {
        var look = new DebugLook(world);
        // The window, the button, the console and the header need one another, so they are made in
        // this order: the button opens the window, the console counts on the button's label, and
        // the header's buttons call the console.
        var window = new RectNode("Window")
        {
            new Canvas { StandsAlone = true, Order = Order + 1 }, new RayCaster(), DebugLook.List("Lines", out var lines).Filling(top: 80),
        }.Filling().Asleep();
        var button = look.Button("Log", () => window.SetActive(true), DebugLook.Ground).Sized(110, 70).Pinned(Anchor.Right, 0, -56);
        var console = new LogConsole { Counts = button.GetInChildren<Label>(includeInactive: true)!, LinesParent = lines, MakeLine = Line };
        window.Add(Header(
            look, "Log, newest first", look.Button("To chat", () => console.Post().Forget()), look.Button("Clear", console.Clear),
            look.Button("Close", () => window.SetActive(false))));
        // The button's canvas is the lowest of the three overlays at Order - 2, yet the window has
        // a canvas of its own at Order + 1 and so opens above the menu.
        return new RectNode("Console") { new Canvas { Order = Order - 2 }, new StaysInView(), new RayCaster(), console, button, window }.Covering(world.Screen);

        Node Line(LogLine line) => look.Paragraph(line.Text, 28, out _, line.Channel switch
        {
            LogChannel.Error => "FF7A6B",
            LogChannel.Warning => "FFD75E",
            _ => DebugLook.Faint,
        });
    }

    private static DebugMenuController Menu(World world, DebugLook look)
    {
        var width = world.Screen.PictureUnits.X;
        var tabs = DebugLook.Box("Tabs", DebugLook.Ground);
        // Three tabs fill a row: 24 is the padding of both sides and two gaps lie between them. A
        // width of 1080 gives (1080 - 24 - 12) / 3 = 348 for a tab.
        tabs.Add(new GridGroup { CellSize = new((width - 24 - 2 * Gap) / 3, TabHeight), Spacing = new(Gap), Padding = new(12, 0, 12, 0) });
        tabs.Add(new ContentFitter { Height = true });
        var menu = new DebugMenuController
        {
            TabsParent = tabs,
            PagesParent = new RectNode("Pages"),
            MakeTab = title => look.Toggle($"{title} tab", title, title),
            MakePage = (title, rows) => new DebugPageLayout(look).Build($"{title} page", rows),
        };
        var header = Header(look, "Developer tools", look.Button("Close", menu.Activate));
        _ = new RectNode("DebugMenu") { new ColumnGroup { ControlsWidth = true }, menu, header, tabs, menu.PagesParent }.Filling();
        return menu;
    }

    private static RectNode Header(DebugLook look, string title, params RectNode[] buttons)
    {
        var header = DebugLook.Box("Header", DebugLook.Ground).AlongTop(80);
        header.Add(look.Text(title, Anchor.Left, out _, DebugLook.Faint).Filling(left: 22));
        // Counted from the right edge, so the buttons are reversed to read in the order given. The
        // last sits at -12, the one before it at -192; a step of 180 for a width of 170 leaves 10
        // between them.
        foreach (var (index, button) in Enumerable.Reverse(buttons).Index())
            header.Add(button.Sized(170, 62).Pinned(Anchor.Right, -12 - index * 180));
        return header;
    }
}
