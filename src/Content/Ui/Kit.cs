namespace Zorvel.Content.Ui;

/// <summary>Pieces of the interface, dressed and ready to be placed: <c>kit.Panel(kit.Button("250", 254, 126).Pinned(Anchor.Bottom), …)</c>.</summary>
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

    /// <summary>For the numbers and names that matter most.</summary>
    public const string Gold = "FFD53D";

    /// <summary>For the largest words.</summary>
    public const string Yellow = "FFC531";

    /// <summary>For what an upgrade will bring.</summary>
    public const string Gain = "8BE04E";

    /// <summary>Of all outlines.</summary>
    public const string Plum = "2B1B33";

    public const string Cream = "FFF4DC";

    /// <summary>For words on cream.</summary>
    public const string Indigo = "3B3470";

    /// <summary>For what matters less, on cream.</summary>
    public const string Brown = "8A6246";

    private static readonly Color Ink = Color.Hex(Plum);

    /// <summary>For titles, buttons and numbers.</summary>
    public Font TitleFont { get; } = world.Fonts.Display("Title", "ui/glyphs.json");

    /// <summary>For everything that is read.</summary>
    public Font TextFont { get; } = world.Fonts.Text(FontWeight.Medium);

    public RectNode Icon(string name, float size = 96) =>
        new RectNode(name)
        {
            new Image { Sprite = Sprite($"icon-{name}"), KeepsRatio = true, IsRayCastTarget = false },
            new LayoutElement { Width = size, Height = size },
        }.Sized(size, size);

    public RectNode Picture(string name) =>
        new RectNode(name) { new Image { Sprite = Sprite(name), KeepsRatio = true, IsRayCastTarget = false } };

    /// <summary>For a picture that comes later.</summary>
    public static Image Blank() => new() { KeepsRatio = true, IsRayCastTarget = false };

    /// <summary>Any drawing as a picture that lets taps through.</summary>
    public Image Drawing(string name, string color = "FFFFFF", float alpha = 1) =>
        new() { Sprite = world.Drawings[name].Whole, Color = Color.Hex(color).Fade(alpha), IsRayCastTarget = false };

    /// <summary>A card, strip or frame that stretches with its node.</summary>
    /// <param name="drawing">One of the interface's.</param>
    /// <param name="scale">Of its edges.</param>
    public Image Sheet(string drawing, float scale = 1) => new() { Sprite = Sprite(drawing), BorderScale = scale };

    private Sprite Sprite(string name) => world.Drawings[$"ui/{name}"].Whole;

    private static string NameOf(ButtonLook look) => look.ToString().ToLowerInvariant();
}
