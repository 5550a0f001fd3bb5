/*
 * Lays out one page of interface pieces with fixed sample values and hangs it under the camera.
 * Build makes a single Kit and passes it to the helpers, which return the counters, the workshop
 * panel, the buttons and the settings row as separate parts that Build pins below one another.
 * Most clicks go to Tell, which adds an entry to the world's events, so a click can be checked
 * there without any game behind it.
 */
using Zorvel.Content.Ui;

namespace Zorvel.Content.Showcases;

/// <summary>The pieces of the interface: counters, buttons in each state, a panel with a list, a text field and a choice.</summary>
public sealed class InterfaceShowcase : Showcase
{
    /// <summary>
    /// These names become the drawings to load. An icon that a helper uses has to be listed here,
    /// unless Kit.Drawings already brings it.
    /// </summary>
    private static readonly string[] Icons = ["coin", "gem", "settings", "weapon", "hero", "sword", "shop", "chest", "lock", "star"];

    public override IReadOnlyList<string> Drawings => [.. Kit.Drawings, .. Icons.Select(icon => $"ui/icon-{icon}")];

    public override IEnumerable<Node> Build(World world)
    {
        var kit = new Kit(world);
        var page = new RectNode("Interface")
        {
            new Canvas(),
            new RayCaster(),
            Counters(kit, world),
            Workshop(kit, world).Pinned(Anchor.Top, 0, -260),
            Buttons(kit, world).Pinned(Anchor.Top, 0, -1130),
            Settings(kit).Pinned(Anchor.Top, 0, -1460),
        };
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("241F4A") }, page.Covering(world.Screen) };
    }

    private static RectNode Counters(Kit kit, World world) => new RectNode("Counters")
    {
        kit.Counter("coin", "12.4K", out _).Pinned(Anchor.Left, 24),
        kit.Counter("gem", "350", out _).Pinned(Anchor.Left, 364),
        kit.IconButton("settings", () => Tell(world, "settings")).Pinned(Anchor.Right, -24),
    }.AlongTop(140);

    private static RectNode Workshop(Kit kit, World world)
    {
        // The fitter lets the content grow with its rows: five of 190 with four gaps of 14 make
        // 1006, more than the panel's height of 800, so the list has something to scroll.
        var content = new RectNode("Rows") { new ColumnGroup { ControlsWidth = true, Spacing = 14 }, new ContentFitter { Height = true } };
        string[] icons = ["weapon", "hero", "sword", "shop", "chest"];
        string[] names = ["BLASTER", "CAPTAIN", "ROOF BAT", "MARKET", "TREASURE"];
        // Icons and names are paired by position, so the two arrays must be kept the same length.
        for (var i = 0; i < icons.Length; i++)
            content.Add(Row(kit, world, icons[i], names[i], i));
        return kit.Panel("WORKSHOP", () => Tell(world, "closed"), Kit.Scrolling("List", content).Filling(10, 50, 10, 10)).Sized(960, 800);
    }

    /// <summary>
    /// The index varies the sample values: row 0 shows level 5 and a bar at 0.8, row 1 level 12 and
    /// 0.55. Row 2 gets the locked button, which has no click action, in place of the one with a
    /// price.
    /// </summary>
    private static RectNode Row(Kit kit, World world, string icon, string name, int index) => new RectNode($"Row {name}")
    {
        kit.Slot(kit.Icon(icon, 120), 180).Pinned(Anchor.Left),
        kit.Title(name, 62, out _, alignment: Anchor.Left).Pinned(Anchor.TopLeft, 206, -4),
        kit.Caption($"LV. {5 + 7 * index}", 44).Pinned(Anchor.TopLeft, 206, -70),
        kit.Bar(0.8f - index * 0.25f, out _).Pinned(Anchor.BottomLeft, 200, 4),
        (index == 2
            ? kit.BareButton("Locked", 270, 130, ButtonLook.Locked, null, kit.Icon("lock", 84))
            : kit.Button("250", 270, 130, ButtonLook.Upgrade, () => Tell(world, $"{name} bought"))).Pinned(Anchor.Right, -4),
    }.Sized(800, 190);

    private static RectNode Buttons(Kit kit, World world)
    {
        var pressed = kit.Button("PRESSED", 310, 130, ButtonLook.Go);
        // Set by hand, so that the pressed look can be seen without anyone holding the button.
        pressed.Need<PressedLook>().IsDown = true;
        // Three cells of 310 with two gaps of 20 take 970 of the 980 in width; five buttons make
        // two rows, 2 * 130 + 20 = 280, which is exactly the height. A seventh button would need a
        // third row and a taller area.
        return new RectNode("Buttons")
        {
            new GridGroup { CellSize = new(310, 130), Spacing = new(20, 20), Limit = GridLimit.Columns, LimitCount = 3, ChildAlignment = Anchor.Top },
            kit.Button("PLAY", 310, 130, ButtonLook.Go, () => Tell(world, "play")),
            pressed,
            kit.Button("x2", 310, 130, ButtonLook.Video, () => Tell(world, "video")),
            kit.Button("UPGRADE", 310, 130, ButtonLook.Upgrade, () => Tell(world, "upgrade")),
            kit.Button("LV. 8", 310, 130, ButtonLook.Locked),
        }.Sized(980, 280);
    }

    private static RectNode Settings(Kit kit)
    {
        var star = kit.Icon("star", 150);
        star.Add(new Shine { Offset = -0.1f });
        var settings = new RectNode("Settings")
        {
            kit.Field("Your name", out _).Pinned(Anchor.TopLeft, 50),
            kit.Choice(out var choice).Pinned(Anchor.BottomLeft, 50),
            new RectNode("Prize") { star, kit.Badge("3").Pinned(Anchor.TopRight, 10, 10) }.Sized(150, 150).Pinned(Anchor.Right, -70),
        }.Sized(1080, 200);
        // The choice arrives through the out variable while the tree above is being built, so its
        // options can be added only afterwards.
        choice.AddOptions("English", "Українська", "日本語");
        return settings;
    }

    /// <summary>
    /// The events are filed under "Interface", with the text telling which control was used.
    /// </summary>
    private static void Tell(World world, string what) => world.Events.Add("Interface", what);
}
