using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    private const string Dear = "FF6A55";

    /// <summary>An upgrade, weapon or block on sale. Its face is laid out above the price.</summary>
    /// <param name="pointsLeft">A tip leads the eye to what it belongs to.</param>
    /// <param name="priceIcon">Stands before the price, if the face does not say what is sold.</param>
    public Ware Ware(string name, float width, float height, bool pointsLeft, RectNode? face, string? priceIcon = null)
    {
        var scale = Math.Clamp(height / 170, 0.5f, 1.2f);
        var depth = world.Drawings["ui/button-upgrade"].Number("press") * scale;
        var image = Frame("button-upgrade", scale);
        var ready = new RectNode("Ready") { image }.Filling();
        var priceSize = face == null ? height * 0.44f : height * 0.36f;
        var line = PriceLine(priceSize, priceIcon, out var price);
        var dear = new RectNode("Dear") { Frame("button-locked", scale), new Recolours(price, Color.Hex(Dear)) }.Filling().Asleep();
        var top = new RectNode("Face").Filling(16 * scale, 14 * scale, 16 * scale, 14 * scale + depth);
        top.Add(face == null ? line.Filling() : line.AlongBottom(priceSize * 1.1f));
        if (face != null)
            top.Add(face.Filling(bottom: priceSize * 1.15f));
        var button = new RectNode(name)
        {
            new Button(), new PressedLook(image, Sprite("button-upgrade-pressed"), top, depth), ready, dear, top,
        }.Sized(width, height);
        if (pointsLeft)
            AddTips(button, ready, dear, scale);
        return new Ware(button, price, [ready], [dear]);
    }

    /// <summary>A coin and a number, in the middle.</summary>
    public RectNode PriceLine(float size, string? icon, out Label price)
    {
        var line = new RectNode("Price") { new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle, Spacing = size * 0.08f } };
        if (icon != null)
            line.Add(Icon(icon, size * 1.15f));
        line.Add(Icon("coin", size * 0.95f));
        line.Add(Title("", size, out price));
        return line;
    }

    /// <summary>Marks that light up one after the other.</summary>
    public RectNode Pips(int count, float size, out IReadOnlyList<Node> lit)
    {
        var row = new RectNode("Pips") { new RowGroup { ChildAlignment = Anchor.Middle, Spacing = -size * 0.02f } };
        var marks = new List<Node>();
        for (var i = 0; i < count; i++)
        {
            var mark = Picture("pip").Filling().Asleep();
            marks.Add(mark);
            row.Add(new RectNode("Stage") { Picture("pip-empty").Filling(), mark }.Sized(size * 28 / 36, size));
        }
        lit = marks;
        return row;
    }

    /// <summary>An icon and a value beside it.</summary>
    public RectNode Fact(string icon, float size, out Label value) => new RectNode("Fact")
    {
        new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle, Spacing = size * 0.06f },
        Icon(icon, size * 1.1f),
        Title("", size, out value),
    };

    public RectNode Picture(string name) =>
        new RectNode(name) { new Image { Sprite = Sprite(name), KeepsRatio = true, IsRayCastTarget = false } };

    private void AddTips(RectNode button, RectNode ready, RectNode dear, float scale)
    {
        var (width, height) = (56 * scale, 84 * scale);
        var back = Tip("tip-back");
        button.Add(back);
        back.SiblingIndex = 0;
        ready.Add(Tip("tip-upgrade"));
        dear.Add(Tip("tip-locked"));

        RectNode Tip(string name) => Picture(name).Sized(width, height).Pinned(Anchor.Left, -30 * scale, 6 * scale);
    }

    /// <summary>Lies over a button that rests, with the time left.</summary>
    public RectNode RestingLook(out TimeText time)
    {
        var text = Title("", 36, out var left);
        time = new TimeText { Text = left };
        return new RectNode("Resting")
        {
            Frame("button-locked"), time, Icon("clock", 84).Pinned(Anchor.Middle, 0, 26), text.AlongBottom(44, 12).Pivoted(Anchor.Bottom),
        }.Filling().Asleep();
    }

    /// <summary>The back of a page's tab, and its other look.</summary>
    public Image TabFrame(out Sprite selected)
    {
        selected = Sprite("tab-active");
        return Frame("tab");
    }
}
