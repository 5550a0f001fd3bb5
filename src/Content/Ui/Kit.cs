using System.Numerics;

namespace Zorvel.Content.Ui;

/// <summary>Pieces of the interface, dressed and ready to be placed: <c>kit.Panel("SHOP", kit.Button("250", 254, 126)…)</c>.</summary>
public sealed partial class Kit(World world)
{
    /// <summary>Drawings that the pieces show; icons are named where they are used.</summary>
    public static readonly IReadOnlyList<string> Drawings =
    [
        .. from look in Enum.GetValues<ButtonLook>()
           from state in new[] { "", "-pressed" }
           select $"ui/button-{NameOf(look)}{state}",
        "ui/badge", "ui/bar-fill", "ui/bar-fill-danger", "ui/bar-fill-energy", "ui/bar-frame", "ui/panel", "ui/slot", "ui/tab", "ui/tab-active",
        "ui/title", "ui/icon-plus", "ui/icon-up",
    ];

    /// <summary>The kit of a running game: its pieces share their fonts.</summary>
    public static Kit Of(World world) => world.Shared(static world => new Kit(world));

    private static readonly Color Ink = Color.Hex("2B1B33");

    /// <summary>For titles, buttons and numbers.</summary>
    public Font TitleFont { get; } = world.Fonts.Display("Title", "ui/glyphs.json");

    /// <summary>For everything that is read.</summary>
    public Font TextFont { get; } = world.Fonts.Text(FontWeight.Medium);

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

    public RectNode Icon(string name, float size = 96) =>
        new RectNode(name)
        {
            new Image { Sprite = Sprite($"icon-{name}"), KeepsRatio = true, IsRayCastTarget = false },
            new LayoutElement { Width = size, Height = size },
        }.Sized(size, size);

    private Sprite Sprite(string name) => world.Drawings[$"ui/{name}"].Whole;

    private Image Frame(string name, float scale = 1) => new() { Sprite = Sprite(name), BorderScale = scale };

    /// <summary>The room that a frame takes from what is in it, at its scale.</summary>
    private RectNode Inside(string frame, float scale, params IEnumerable<RectNode> contents)
    {
        var pad = world.Drawings[$"ui/{frame}"].Numbers("pad");
        var inside = new RectNode("Contents").Filling(pad[0] * scale, pad[1] * scale, pad[2] * scale, pad[3] * scale);
        foreach (var child in contents)
            inside.Add(child);
        return inside;
    }

    private static string NameOf(ButtonLook look) => look.ToString().ToLowerInvariant();
}
