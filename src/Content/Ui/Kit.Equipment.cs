using System.Numerics;
using Zorvel.Framework.Ui;
using Zorvel.Shop.Inventory;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>For what matters less, on cream.</summary>
    public const string Brown = "8A6246";

    public const string Indigo = "3B3470";

    /// <summary>A square for any piece of equipment.</summary>
    public PlayerStuffPicture Piece()
    {
        GameIcons.NeedFolder(world, "equipment/icons");
        GameIcons.NeedFolder(world, "equipment/slots");
        var picture = new PlayerStuffPicture
        {
            RarityBack = new Image { KeepsRatio = true, IsRayCastTarget = false }, Preview = new Image { KeepsRatio = true, IsRayCastTarget = false },
        };
        _ = new RectNode("Piece") { picture, picture.RarityBack, new RectNode("Icon") { picture.Preview }.Spanning(new(0.07f), new(0.93f)) };
        return picture;
    }

    /// <summary>A button with the text of a key, which turns grey while it is switched off.</summary>
    public DefaultButton Switchable(string name, string key, float width, float height, ButtonLook look)
    {
        var node = Captioned(name, key, width, height, look, out var button);
        button.OffStateObjects.Add(Coat(node, ButtonLook.Locked));
        return button;
    }

    /// <summary>Another colour for a button, asleep under its face.</summary>
    public RectNode Coat(RectNode button, ButtonLook look)
    {
        var coat = new RectNode("Coat") { Frame($"button-{NameOf(look)}", button.Need<Image>().BorderScale) }.Filling().Asleep();
        button.Add(coat);
        coat.SiblingIndex = 0;
        return coat;
    }

    /// <summary>A sunk strip with a picture that comes later and a number beside it.</summary>
    public RectNode Tray(string name, float width, float height, out Image picture, out Label number)
    {
        picture = new Image { KeepsRatio = true, IsRayCastTarget = false };
        return new RectNode(name)
        {
            Frame("slot", MathF.Min(1, height / 110)),
            new RectNode("Picture") { picture }.Sized(height * 0.86f, height * 0.86f).Pinned(Anchor.Left, height * 0.1f),
            Title("", height * 0.52f, out number).Filling(left: height, right: 14, bottom: 4),
        }.Sized(width, height);
    }

    /// <summary>The same with one of the icons.</summary>
    public RectNode Tray(string icon, float width, float height, out Label number)
    {
        var tray = Tray(icon, width, height, out var picture, out number);
        picture.Sprite = Sprite($"icon-{icon}");
        return tray;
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

    /// <summary>The text of a key over several lines, on cream.</summary>
    public RectNode Sentence(string key, float size, Vector2 alignment)
    {
        var node = Text("", size, out var label, Brown);
        (label.Alignment, label.Wraps, label.SmallestSize) = (alignment, true, size * 0.7f);
        node.Add(new Translation(key));
        return node;
    }
}
