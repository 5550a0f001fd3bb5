namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>A framed window with a ribbon for its title and, if it can be closed, a cross.</summary>
    public RectNode Panel(string title, Action? onClose, params IEnumerable<RectNode> contents)
    {
        var panel = new RectNode(title) { Frame("panel"), Inside("panel", 1, contents) }.Sized(900, 1000);
        if (title != "")
            panel.Add(Ribbon(title).Pinned(Anchor.Top, 0, 70));
        if (onClose != null)
            panel.Add(CloseButton(onClose).Pinned(Anchor.TopRight, 30, 40));
        return panel;
    }

    public RectNode Ribbon(string title) => Ribbon(title, out _);

    public RectNode Ribbon(string title, out Label label) =>
        new RectNode("Ribbon") { Frame("title"), Inside("title", 1, Title(title, 78, out label).Filling()) }.Sized(620, 130);

    /// <summary>A sunk square for an item.</summary>
    public RectNode Slot(RectNode item, float size = 180) =>
        new RectNode("Slot") { Frame("slot"), Inside("slot", 1, item) }.Sized(size, size);

    /// <summary>An icon with its amount and, where one can get more, a green plus.</summary>
    public RectNode Counter(string icon, string amount, out Label number, Action? onPlus = null)
    {
        var counter = new RectNode(icon)
        {
            new RectNode("Frame") { Frame("bar-frame", 1.12f) }.Filling(left: 34),
            Icon(icon, 92).Pinned(Anchor.Left, -4),
            Title(amount, 54, out number).Filling(left: 88, right: onPlus == null ? 26 : 62, bottom: 4),
        };
        if (onPlus != null)
            counter.Add(BareButton("Plus", 72, 70, ButtonLook.Go, onPlus, Icon("plus", 40)).Pinned(Anchor.Right, 14));
        return counter.Sized(onPlus == null ? 230 : 308, 72);
    }

    /// <summary>A bar that is filled up to a value from 0 to 1.</summary>
    public RectNode Bar(float value, out ProgressBar bar, string fill = "bar-fill")
    {
        var content = new RectNode("Fill") { Frame(fill) }.Filling();
        bar = new ProgressBar(content) { LeastWidth = 60, Value = value };
        return new RectNode("Bar") { Frame("bar-frame"), bar, content }.Sized(300, 64);
    }

    /// <summary>The red mark at the corner of something that has news.</summary>
    public RectNode Badge(string text = "!") =>
        new RectNode("Badge") { Frame("badge"), Title(text, 42).Filling(4, 4, 4, 8) }.Sized(68, 68);

    /// <summary>A line of text that the player writes.</summary>
    public RectNode Field(string placeholder, out TextField field)
    {
        var hint = Text(placeholder, 40, "8A84A8").Filling(left: 36, right: 36);
        var text = Text("", 40, out var label, "FFFFFF").Filling(left: 36, right: 36);
        field = new TextField(label) { Placeholder = hint };
        return new RectNode("Field") { Frame("bar-frame", 1.35f), field, hint, text }.Sized(500, 88);
    }

    public RectNode Slider(out Slider slider)
    {
        var fill = new RectNode("Fill") { Frame("bar-fill") }.Filling();
        var handle = Knob();
        slider = new Slider { Fill = fill, Handle = handle };
        return new RectNode("Slider") { Frame("bar-frame"), slider, fill, handle }.Sized(400, 64);
    }

    /// <summary>Something that is on, with its knob at the right, or off.</summary>
    public RectNode Switch(out Toggle toggle)
    {
        var on = new RectNode("On") { new RectNode("Fill") { Frame("bar-fill") }.Filling(), Knob().Pinned(Anchor.Right, 8) }.Filling();
        var off = Knob().Pinned(Anchor.Left, -8);
        toggle = new Toggle { Mark = on, OffMark = off };
        return new RectNode("Switch") { Frame("bar-frame"), toggle, off, on }.Sized(150, 64);
    }

    /// <summary>One of several options, chosen from a list that opens.</summary>
    public RectNode Choice(out DropDown choice)
    {
        var caption = Text("", 40, out var label, "FFFFFF").Filling(left: 36, right: 80);
        choice = new DropDown(label, Option);
        return new RectNode("Choice") { Frame("bar-frame", 1.35f), choice, caption, Icon("up", 44).Turned(180).Pinned(Anchor.Right, -48).Pivoted(Anchor.Middle) }.Sized(500, 88);
    }

    private RectNode Option(string text) => new RectNode(text)
    {
        new PlainArea { Color = Color.Hex("3B3470") },
        Text(text, 40, "FFFFFF").Filling(left: 36),
    }.Sized(500, 80);

    private RectNode Knob() => new RectNode("Knob") { Frame("badge") }.Sized(80, 80);
}
