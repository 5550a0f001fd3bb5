using System.Numerics;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    public RectNode Title(string text, float size = 60, string? color = null) => Title(text, size, out _, color);

    public RectNode Title(string text, float size, out Label label, string? color = null, Vector2? alignment = null)
    {
        label = new Label(TitleFont)
        {
            Text = text, Size = size, SmallestSize = size / 2, Wraps = false, OutlineColor = Ink,
            Color = Color.Hex(color ?? "FFFFFF"), Alignment = alignment ?? Anchor.Middle, IsRayCastTarget = false,
        };
        return new RectNode("Title") { label }.Sized(400, size * 1.2f);
    }

    /// <summary>A few words in the letters of the titles, plain and dark, for light ground.</summary>
    public RectNode Caption(string text, float size = 40)
    {
        var label = new Label(TitleFont)
        {
            Text = text, Size = size, Look = default(GlyphLook), Color = Ink, Alignment = Anchor.Left, Wraps = false, IsRayCastTarget = false,
        };
        return new RectNode("Caption") { label }.Sized(400, size * 1.2f);
    }

    /// <summary>A caption that shrinks to fit.</summary>
    /// <param name="key">Empty for a text that comes later.</param>
    public RectNode Words(string key, float size, Vector2 alignment, string color = Indigo)
    {
        var node = Caption("", size);
        var label = node.Need<Label>();
        (label.Alignment, label.Color, label.SmallestSize) = (alignment, Color.Hex(color), size / 2);
        if (key != "")
            node.Add(new Translation(key));
        return node;
    }

    /// <summary>Text on light ground, from the left.</summary>
    public RectNode Text(string text, float size = 34, string? color = null) => Text(text, size, out _, color);

    public RectNode Text(string text, float size, out Label label, string? color = null)
    {
        label = new Label(TextFont)
        {
            Text = text, Size = size, Alignment = Anchor.Left, Color = color == null ? Ink : Color.Hex(color), IsRayCastTarget = false,
        };
        return new RectNode("Text") { label }.Sized(400, size * 1.3f);
    }

    /// <summary>The text of a key over several lines, on cream.</summary>
    public RectNode Sentence(string key, float size, Vector2 alignment)
    {
        var node = Words(key, size, alignment, Brown);
        var label = node.Need<Label>();
        (label.Wraps, label.SmallestSize) = (true, size * 0.7f);
        return node;
    }
}
