/*
 * Builds small scenes, places them in a grid and saves the window's picture, whose colours tell
 * whether the rules hold. Spots yields one node for each rule, and Draw gives it its place by its
 * number. Where order, clipping or masks are tested, green means that the rule holds and red that
 * it does not; the last four spots have colours of their own. DrawAndResize uses no spots, only a
 * green background.
 */
using System.Numerics;

namespace Engine.Tests.Graphics;

/// <summary>A picture of spots, one unit wide, each of which shows one rule of drawing by its colour.</summary>
internal static class TestPicture
{
    public const int Width = 540;
    public const int Height = 960;

    private static readonly Color Red = new(1, 0, 0);
    private static readonly Color Green = new(0, 1, 0);
    private static readonly Color Blue = new(0, 0, 1);

    /// <summary>The world place of a spot's centre.</summary>
    public static Vector2 Spot(int number) => new(-4.5f + number % 10, -2 * (number / 10));

    public static void Draw(string file)
    {
        using var world = new World(new WorldOptions { Scripted = true });
        using var window = new Window("Test", Width, Height);
        window.Show(world);
        // A blue background tells a spot where nothing was drawn from a right or a wrong one.
        world.Scenes.Put(new Node("Camera") { new CameraView { Background = Blue } });
        // A white page takes on the colour of the sprite that shows it.
        using var page = new Texture(Page(255, 255, 255));
        using var darkPage = new Texture(Page(0x2B, 0x1B, 0x33));
        var number = 0;
        foreach (var spot in Spots(SpotOf(page), SpotOf(darkPage)))
        {
            spot.LocalPosition = Spot(number++);
            world.Scenes.Put(spot);
        }
        // The first frame draws the mask in its old place; only the second shows whether its move
        // is noticed.
        world.Frame(draw: true);
        window.Swap();
        world.Scenes.AllNodes(true).Single(node => node.Name == "Moving mask").LocalPosition = new Vector2(0, -30);
        world.Frame(draw: true);
        window.SavePicture(file);
    }

    /// <summary>All green, in a window that has grown since.</summary>
    public static void DrawAndResize(string file)
    {
        using var world = new World(new WorldOptions { Scripted = true });
        using var window = new Window("Test", Width / 2, Height / 2);
        window.Show(world);
        world.Scenes.Put(new Node("Camera") { new CameraView { Background = Green } });
        world.Frame(draw: true);
        window.Swap();
        // No frame is drawn after the resize, so what is saved must come from the picture drawn at
        // half the size.
        window.Resize(Width, Height);
        window.SavePicture(file);
    }

    private static IEnumerable<Node> Spots(Sprite white, Sprite dark)
    {
        yield return new Node("Higher order in front") { Paint(Green, 2), Paint(Red, 1) };
        yield return new Node("Equal order: later in front") { Paint(Red, 1), Paint(Green, 1) };
        // Red has order 9 only within its group; the group as a whole has order 1 and lies behind
        // green at 2.
        yield return new Node("Group is one unit") { new Node { new SortingGroup { Order = 1 }, Paint(Red, 9) }, Paint(Green, 2) };
        // Without the group, green competes with its own order 9 and beats red at 2.
        yield return new Node("Disabled group sorts alone")
        {
            new Node { new SortingGroup { Order = 1, Enabled = false }, Paint(Green, 9) }, Paint(Red, 2),
        };
        // Within the group the canvas would lie at order 1, behind red at 2. Standing alone, it
        // counts with its own order 3.
        yield return new Node("Canvas that stands alone leaves its group")
        {
            new Node { new SortingGroup { Order = 1 }, new RectNode { new Canvas { Order = 3, StandsAlone = true }, Paint(Green, 0) } },
            Paint(Red, 2),
        };
        // Red would cover green, but its clip lies far from the spot.
        yield return new Node("Clipped") { Paint(Green, 0), new Node { new Nothing(), Paint(Red, 1) } };
        // Green shows only outside masks, so it would be missing if the mask still counted at its
        // old place.
        yield return new Node("A mask that moved away hides nothing")
        {
            new SortingGroup(), Paint(Red, 0), Paint(Green, 1, MaskMode.Outside),
            new Node("Moving mask") { new SpriteMask { Sprite = white } },
        };
        yield return new Node("Outside a mask")
        {
            new SortingGroup(), new SpriteMask { Sprite = white }, Paint(Green, 0), Paint(Red, 1, MaskMode.Outside),
        };
        yield return new Node("Inside a mask")
        {
            new SortingGroup(), new SpriteMask { Sprite = white }, Paint(Red, 0), Paint(Green, 1, MaskMode.Inside),
        };
        yield return new Node("Red is the flash") { Paint(new Color(1, 1, 1), 0, material: new Material { RedIsFlash = true }) };
        // Red and green add up to yellow.
        yield return new Node("Added light") { Paint(Red, 0), Paint(Green, 1, material: new Material { Additive = true }) };
        // Green at half strength over the blue background gives #007f80. If both sprites faded
        // singly, some red would shine through.
        yield return new Node("A group that fades as one shows nothing of what it hides")
        {
            new RectNode { new Canvas(), new CanvasGroup { Alpha = 0.5f, FadesAsOne = true }, Paint(Red, 0), Paint(Green, 1) },
        };
        // The page's own colour, #2b1b33, must come out unchanged even though the tint is full
        // red, green and blue.
        yield return new Node("The flash leaves dark lines dark")
        {
            new SpriteView { Sprite = dark, Color = new Color(1, 1, 1), Material = new Material { RedIsFlash = true } },
        };

        // Each sprite gets a node of its own, which lets one spot hold several.
        Node Paint(Color color, int order, MaskMode mask = MaskMode.Ignore, Material? material = null) =>
            new() { new SpriteView { Sprite = white, Color = color, Order = order, Mask = mask, Material = material } };
    }

    private static Sprite SpotOf(Texture page)
    {
        var sprite = new Sprite("Spot", new Vector2(100), new Vector2(50));
        // The region is the whole page of 4 by 4 pixels, stretched over the sprite's size of 100.
        sprite.Show(page, new(0, 0, 4, 4));
        return sprite;
    }

    private static Pixels Page(byte red, byte green, byte blue)
    {
        // The bytes of a pixel run blue, green, red, alpha.
        var pixels = new Pixels(4, 4);
        for (var i = 0; i < pixels.Data.Length; i += 4)
            (pixels.Data[i], pixels.Data[i + 1], pixels.Data[i + 2], pixels.Data[i + 3]) = (blue, green, red, 255);
        return pixels;
    }

    /// <summary>
    /// A clip whose area of one unit at (100, 100) touches no spot, so it hides whatever lies under
    /// its node.
    /// </summary>
    private sealed class Nothing : Component, IClip
    {
        public Bounds Area => new(100, 100, 1, 1);
    }
}
