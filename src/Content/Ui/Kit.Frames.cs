namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>A framed window.</summary>
    public RectNode Panel(params IEnumerable<RectNode> contents) =>
        new RectNode("Panel") { Sheet("panel"), Inside("panel", contents) }.Sized(900, 1000);

    /// <summary>One with a title on a ribbon, if it has any, and a cross, if it can be closed.</summary>
    public RectNode Panel(string title, Action? onClose, params IEnumerable<RectNode> contents)
    {
        var panel = Panel(contents);
        if (title != "")
            panel.Add(Ribbon(title).Pinned(Anchor.Top, 0, 70));
        if (onClose != null)
            panel.Add(CloseButton(onClose).Pinned(Anchor.TopRight, 30, 40));
        return panel;
    }

    public RectNode Ribbon(string title = "") => Ribbon(title, out _);

    public RectNode Ribbon(string title, out Label label) =>
        new RectNode("Ribbon") { Sheet("title"), Inside("title", Title(title, 78, out label).Filling()) }.Sized(660, 130);

    /// <summary>A large ribbon over a whole screen.</summary>
    public RectNode Banner(out Label label) =>
        new RectNode("Banner") { Sheet("title", 1.4f), Title("", 96, out label).Filling(90, 16, 90, 24) }.Sized(780, 172);

    /// <summary>The picture behind a whole page of the home screen, which lets it go during a battle. It keeps taps from what lies behind it.</summary>
    public RectNode Backdrop(string drawing) => new RectNode("Backdrop")
    {
        Cloth("241F4A"),
        new RectNode("Middle")
        {
            new DrawingsWhileActive($"ui/backdrops/{drawing}"), new Image { Sprite = world.Drawings.Find($"ui/backdrops/{drawing}").Whole },
        }.Filling(),
        Wings.Mirrored(world, $"ui/backdrops/{drawing}-wing"),
    }.Filling();

    /// <summary>A drawing as wide as the picture, beside which a wide window shows the one named like it with "-wing" behind.</summary>
    public RectNode Wide(string name, string drawing) =>
        new(name) { new RectNode("Middle") { Drawing(drawing) }.Filling(), Wings.Mirrored(world, $"{drawing}-wing") };

    /// <summary>Dims what lies behind a window and keeps taps from it.</summary>
    public static RectNode Shade() => Cloth("1B1233C8", "Shade");

    /// <summary>One colour over the whole window, behind what is shown on it.</summary>
    public static RectNode Cloth(string color, string name = "Cloth") =>
        new RectNode(name) { new SpansWindow(), new PlainArea { Color = Color.Hex(color) } }.Filling();

    /// <summary>Catches taps all over the window.</summary>
    public static RectNode Everywhere(string name, params IEnumerable<Component> parts)
    {
        var space = new RectNode(name) { new SpansWindow(), new Image() }.Filling();
        foreach (var part in parts)
            space.Add(part);
        return space;
    }

    /// <summary>A window onto a column that scrolls behind it.</summary>
    /// <param name="parts">What makes the rows of a long list as they come into sight.</param>
    public static RectNode Scrolling(string name, RectNode column, params IEnumerable<Component> parts)
    {
        var window = new RectNode(name) { new Image(), new RectClip(), new ScrollView(column) };
        foreach (var part in parts)
            window.Add(part);
        window.Add(column.AlongTop(0).Pivoted(Anchor.Top));
        return window;
    }

    /// <summary>A sunk square for an item.</summary>
    public RectNode Slot(RectNode item, float size = 180) =>
        new RectNode("Slot") { Sheet("slot"), Inside("slot", item) }.Sized(size, size);

    /// <summary>The red mark at the corner of something that has news.</summary>
    public RectNode Badge(string text = "!") =>
        new RectNode("Badge") { Sheet("badge"), Title(text, 42).Filling(4, 4, 4, 8) }.Sized(68, 68);

    /// <summary>A sunk field in a colour.</summary>
    public RectNode Coloured(string slot, float scale, string color)
    {
        var frame = Sheet(slot, scale);
        (frame.Color, frame.IsRayCastTarget) = (Color.Hex(color), false);
        return new RectNode("Field") { frame };
    }

    /// <summary>The room that a frame takes from what is in it.</summary>
    private RectNode Inside(string frame, params IEnumerable<RectNode> contents)
    {
        var pad = world.Drawings[$"ui/{frame}"].Numbers("pad");
        return new RectNode("Contents") { contents }.Filling(pad[0], pad[1], pad[2], pad[3]);
    }
}
