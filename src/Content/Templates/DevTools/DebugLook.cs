using System.Numerics;
using Zorvel.Content.Ui;
using Zorvel.DevTools;

namespace Zorvel.Content.Templates.DevTools;

/// <summary>The plain pieces of the developers' tools: flat colours and text, so that they wait for no drawing.</summary>
internal sealed class DebugLook(World world)
{
    public const string Ground = "171A24F7";
    public const string Line = "232838";
    public const string Sunk = "0E1017";
    public const string Raised = "3E4A6B";
    public const string Lit = "2F9E68";
    public const string Danger = "A83A3A";
    public const string Faint = "AEB6CE";

    public static RectNode Box(string name, string color) => new(name) { new PlainArea { Color = Color.Hex(color) } };

    /// <summary>A list that scrolls within its parent.</summary>
    public static RectNode List(string name, out RectNode rows)
    {
        rows = Column("Rows", new Edges(12, 12, 12, 12)).AlongTop(0).Pivoted(Anchor.Top);
        rows.Add(new ContentFitter { Height = true });
        return new RectNode(name) { new PlainArea { Color = Color.Hex(Ground) }, new RectClip(), new ScrollView(rows), rows }.Filling();
    }

    public static RectNode Column(string name, Edges padding = default) =>
        new(name) { new ColumnGroup { ControlsWidth = true, ControlsHeight = true, Spacing = 8, Padding = padding } };

    /// <summary>One line, which shrinks to fit.</summary>
    public RectNode Text(string text, Vector2 alignment, out Label label, string color = "FFFFFF")
    {
        var node = Kit.Of(world).Text(text, 34, out label, color);
        (label.Alignment, label.Wraps, label.SmallestSize) = (alignment, false, 24);
        return node.Filling(left: 10, right: 10);
    }

    /// <summary>As it is written, over as many lines as it takes.</summary>
    public RectNode Paragraph(string text, float size, out Label label, string color)
    {
        var node = Kit.Of(world).Text("", size, out label, color);
        (label.Alignment, label.Wraps, label.IsLiteral, label.Text) = (Anchor.TopLeft, true, true, text);
        return node;
    }

    public RectNode Button(string caption, Action? onClick, string color = Raised) => new(caption)
    {
        new PlainArea { Color = Color.Hex(color) }, new Button(onClick), new DebugPressableComponent(), Text(caption, Anchor.Middle, out _),
    };

    /// <summary>A field that is lit while it is on.</summary>
    public Toggle Toggle(string name, string off, string on)
    {
        var toggle = new Toggle { OffMark = Face(off, Raised), Mark = Face(on, Lit) };
        _ = new RectNode(name) { toggle, toggle.OffMark, toggle.Mark };
        return toggle;
    }

    private RectNode Face(string caption, string color) =>
        new RectNode("Face") { new PlainArea { Color = Color.Hex(color) }, Text(caption, Anchor.Middle, out _) }.Filling();
}
