/*
 * Draws one island picture with eight combinations of colour and material, so that the looks can
 * be compared side by side. Build places them in a grid of two columns from the Looks table; Title
 * and Fills draw themselves, one as text on the overlay and the other as partly filled coins in
 * the draw list.
 */
using System.Numerics;

namespace Zorvel.Content.Showcases;

/// <summary>One island in every look a material can give it, a bar and a clock that fill, and a line written over the picture.</summary>
public sealed class MaterialsShowcase : Showcase
{
    private const string Island = "worlds/city/island-2";
    private const string Sky = "map/fog";

    /// <summary>
    /// The tint is separate from the material: "plain" and "tinted" have no material and differ in
    /// colour alone, while "greyscale" and "outline" keep white and differ by material.
    /// </summary>
    private static readonly (string Name, Color Color, Material? Material)[] Looks =
    [
        ("plain", Color.White, null),
        ("tinted", Color.Hex("#9BE4F7"), null),
        ("flash", new Color(0.5f, 1, 1), new Material { RedIsFlash = true }),
        ("greyscale", Color.White, new Material { Greyscale = true }),
        ("outline", Color.White, new Material { Outline = true, OutlineColor = Color.Hex("#FFE27A"), OutlineWidth = 10 }),
        ("filled", Color.Hex("#B36BFF"), new Material { Fill = 0.7f }),
        ("added", Color.White.WithAlpha(0.6f), new Material { Additive = true }),
        ("scrolled", Color.White, new Material { Scroll = 0.3f }),
    ];

    public override IReadOnlyList<string> Drawings => [Island, Sky, "props/coin"];

    public override IEnumerable<Node> Build(World world)
    {
        var island = world.Drawings[Island].Whole;
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("#5482AC") }, new Title() };
        for (var i = 0; i < Looks.Length; i++)
        {
            // Even entries go left and odd ones right, and the whole-number division i / 2 gives
            // the row: entry 5 stands at x = 2.6, y = 7 - 2 * 3.7 = -0.4.
            var (name, color, material) = Looks[i];
            yield return new Node(name) { new SpriteView { Sprite = island, Color = color, Material = material } }
                .Scaled(0.85f).At(i % 2 == 0 ? -2.6f : 2.6f, 7 - i / 2 * 3.7f);
        }
        var coin = world.Drawings["props/coin"].Whole;
        yield return new Node("Fills") { new Fills(coin) }.At(0, -7.5f);
    }

    private sealed class Title : Component, IOverlay
    {
        public void Draw(Overlay overlay)
        {
            // The grey plate is drawn before the label, so that the text lies on top of it.
            overlay.Rectangle(10, 10, 230, 60, Color.Hex("#808080"));
            overlay.Label(20, 10, 220, 60, $"Frame {World.Clock.FrameCount}", 45, Color.Black);
        }
    }

    /// <summary>The same picture, filled from every side.</summary>
    private sealed class Fills(Sprite sprite) : Component, IDrawable
    {
        public int Order => 0;

        public void Draw(DrawList list)
        {
            // The scale is applied first and the node's placement second, so the areas below can
            // be given in screen units. Swapping the factors would scale the node's position as
            // well.
            var place = Matrix3x2.CreateScale(Screen.Unit) * Node.ToWorld;
            foreach (var from in Enum.GetValues<FillFrom>())
            {
                // The enum's number picks the column: 0 starts at -500, 1 at -330. A step of 170
                // leaves a gap of 20 between pictures 150 wide.
                var area = new Bounds(-500 + (int)from * 170, 0, 150, 150);
                list.AddFilled(sprite, area, new Fill(0.65f, from), place, Color.White);
            }
        }
    }
}
