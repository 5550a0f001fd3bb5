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
        world.Scenes.Put(new Node("Camera") { new CameraView { Background = Blue } });
        using var page = new Texture(WhitePage());
        var white = new Sprite("White", new Vector2(100), new Vector2(50));
        white.Show(page, new(0, 0, 4, 4));
        var number = 0;
        foreach (var spot in Spots(white))
        {
            spot.LocalPosition = Spot(number++);
            world.Scenes.Put(spot);
        }
        world.Frame(draw: true);
        window.Swap();
        world.Scenes.AllNodes(true).Single(node => node.Name == "Moving mask").LocalPosition = new Vector2(0, -3);
        world.Frame(draw: true);
        window.SavePicture(file);
    }

    private static IEnumerable<Node> Spots(Sprite white)
    {
        yield return new Node("Higher order in front") { Paint(Green, 2), Paint(Red, 1) };
        yield return new Node("Equal order: later in front") { Paint(Red, 1), Paint(Green, 1) };
        yield return new Node("Group is one unit") { new Node { new SortingGroup { Order = 1 }, Paint(Red, 9) }, Paint(Green, 2) };
        yield return new Node("Disabled group sorts alone")
        {
            new Node { new SortingGroup { Order = 1, Enabled = false }, Paint(Green, 9) }, Paint(Red, 2),
        };
        yield return new Node("Canvas that stands alone leaves its group")
        {
            new Node { new SortingGroup { Order = 1 }, new RectNode { new Canvas { Order = 3, StandsAlone = true }, Paint(Green, 0) } },
            Paint(Red, 2),
        };
        yield return new Node("Clipped") { Paint(Green, 0), new Node { new Nothing(), Paint(Red, 1) } };
        yield return new Node("Outside a mask")
        {
            new SortingGroup(), new SpriteMask { Sprite = white }, Paint(Green, 0), Paint(Red, 1, MaskMode.Outside),
        };
        yield return new Node("Inside a mask")
        {
            new SortingGroup(), new SpriteMask { Sprite = white }, Paint(Red, 0), Paint(Green, 1, MaskMode.Inside),
        };
        yield return new Node("Red is the flash") { Paint(new Color(1, 1, 1), 0, material: new Material { RedIsFlash = true }) };
        yield return new Node("Added light") { Paint(Red, 0), Paint(Green, 1, material: new Material { Additive = true }) };
        yield return new Node("A mask that moved away hides nothing")
        {
            new SortingGroup(), Paint(Red, 0), Paint(Green, 1, MaskMode.Outside),
            new Node("Moving mask") { new SpriteMask { Sprite = white } },
        };
        yield return new Node("A group that fades as one shows nothing of what it hides")
        {
            new RectNode { new Canvas(), new CanvasGroup { Alpha = 0.5f, FadesAsOne = true }, Paint(Red, 0), Paint(Green, 1) },
        };

        Node Paint(Color color, int order, MaskMode mask = MaskMode.Ignore, Material? material = null) =>
            new() { new SpriteView { Sprite = white, Color = color, Order = order, Mask = mask, Material = material } };
    }

    private static Pixels WhitePage()
    {
        var pixels = new Pixels(4, 4);
        pixels.Data.AsSpan().Fill(255);
        return pixels;
    }

    private sealed class Nothing : Component, IClip
    {
        public Bounds Area => new(100, 100, 1, 1);
    }
}
