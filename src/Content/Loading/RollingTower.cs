using System.Numerics;
using Zorvel.Content.Scenery;
using Zorvel.Content.Ui;

namespace Zorvel.Content.Loading;

/// <summary>The tower rolls through the ruined city at dusk: a picture for those who wait.</summary>
public sealed class RollingTower(World world)
{
    private const float Road = 1352;
    private const float WheelTurn = -260;

    /// <summary>Of the scenery on each side of the picture, for the widest windows.</summary>
    private const int Copies = 2;

    private static readonly (string Block, string Weapon)[] Floors =
        [("block-1", "saw"), ("block-3", "flamethrower"), ("block-2", "machinegun"), ("block-6", "rocket")];

    private readonly Drawing _sky = world.Drawings["worlds/city/sky-2"];

    public RectNode Build() => new RectNode("Picture")
    {
        Sky(),
        Strip("far", 14),
        Strip("middle", 45, "middle-2"),
        Strip("near", 120, "near-2"),
        Strip("road", 210),
        Chaser("bride", 20, 0.62f),
        Tower(360),
        Chaser("runner", 190, 0.5f),
        Strip("front", 300),
    }.Filling();

    /// <summary>The air spans the window. Stars and clouds come again beside the picture, every other time mirrored; the sun doesn't.</summary>
    private RectNode Sky()
    {
        var sky = Scenery(_sky.Parts, Color.White, 0);
        sky.Children[0].Add(new SpansWindow());
        var wings = new Wings();
        for (var copy = -Copies; copy <= Copies; copy++)
        {
            if (copy == 0)
                continue;
            var air = Scenery(_sky.Parts.Where(static part => part.Name is not ("" or "sun")), Color.White, copy * _sky.Size.X);
            wings.Add(air.Scaled(copy % 2 == 0 ? 1 : -1, 1), (Math.Abs(copy) - 1) * _sky.Size.X);
        }
        sky.Add(wings.Rect);
        return sky;
    }

    /// <param name="second">Shown in turn with the first.</param>
    private RectNode Strip(string name, float speed, string? second = null)
    {
        var (drawing, other) = (world.Drawings[$"worlds/city/{name}"], world.Drawings[$"worlds/city/{second ?? name}"]);
        var (tint, length) = (Color.Hex(_sky.Text($"tint-{name}")), drawing.Size.X);
        var strip = new RectNode(name) { new Drift(speed, 2 * length) }.Filling();
        for (var copy = -Copies; copy <= Copies + 1; copy++)
            strip.Add(Scenery((copy % 2 == 0 ? drawing : other).Parts.Where(part => StripBuilder.IsIn(part, copy)), tint, copy * length));
        return strip;
    }

    /// <summary>Somebody who would like to come along, and hops after the tower.</summary>
    private RectNode Chaser(string name, float middle, float step)
    {
        var drawing = world.Drawings[$"worlds/city/{name}"];
        var chaser = Picture(drawing, new Vector2(drawing.Size.X / 2, drawing.Number("ground")));
        chaser.Add(new Sway(6, step * 2, 34, step));
        chaser.AnchorMin = chaser.AnchorMax = Anchor.TopLeft;
        chaser.AnchoredPosition = new Vector2(middle, -Road);
        return chaser.Scaled(-1, 1);
    }

    private RectNode Tower(float left)
    {
        var chassis = world.Drawings["tower/chassis"];
        var top = Road - chassis.Size.Y;
        var tower = new RectNode("Tower").Filling();
        foreach (var wheel in chassis.Points("wheels-far"))
            tower.Add(Wheel(wheel + new Vector2(left, top), Color.Hex("#8A7A9C")));
        var stack = new RectNode("Stack") { new Sway(1.2f, 1.7f, 3) }.Pinned(Anchor.TopLeft).Sized(0, 0);
        stack.Pivot = Anchor.Middle;
        stack.AnchoredPosition = new Vector2(left + 125, -(top + 110));
        AddFloors(stack);
        tower.Add(Place(chassis, left, top));
        foreach (var wheel in chassis.Points("wheels"))
            tower.Add(Wheel(wheel + new Vector2(left, top), Color.White));
        tower.Add(stack);
        return tower;
    }

    /// <summary>Each floor stands on the one below and sways with it.</summary>
    private void AddFloors(RectNode below)
    {
        foreach (var (block, weapon) in Floors)
        {
            below.Add(Picture(world.Drawings[$"tower/{block}"], new Vector2(75, 137)));
            var drawing = world.Drawings[$"weapons/{weapon}"];
            below.Add(Picture(drawing, new Vector2(-13, 69 + drawing.Point("mount").Y)));
            var floor = new RectNode("Floor") { new Sway(0.7f, 1.7f, 0, -0.04f) }.Sized(0, 0);
            floor.AnchoredPosition = new Vector2(0, 137);
            below.Add(floor);
            below = floor;
        }
        var hero = world.Drawings["tower/hero"];
        below.Add(Picture(hero, hero.Point("feet")));
    }

    private RectNode Wheel(Vector2 center, Color color)
    {
        var drawing = world.Drawings["tower/wheel"];
        var wheel = new RectNode("Wheel") { Show(drawing, color), new Spinner(WheelTurn) }.Sized(drawing.Size.X, drawing.Size.Y);
        wheel.AnchorMin = wheel.AnchorMax = Anchor.TopLeft;
        wheel.AnchoredPosition = new Vector2(center.X, -center.Y);
        return wheel;
    }

    /// <summary>A drawing with one of its points on the node it hangs on.</summary>
    private static RectNode Picture(Drawing drawing, Vector2 point)
    {
        var picture = new RectNode(drawing.Name) { Show(drawing, Color.White) }.Sized(drawing.Size.X, drawing.Size.Y);
        picture.Pivot = new Vector2(point.X / drawing.Size.X, 1 - point.Y / drawing.Size.Y);
        picture.AnchoredPosition = Vector2.Zero;
        return picture;
    }

    /// <summary>A drawing with its upper left corner at a point of the screen, y down.</summary>
    private static RectNode Place(Drawing drawing, float x, float y) =>
        new RectNode(drawing.Name) { Show(drawing, Color.White) }.Sized(drawing.Size.X, drawing.Size.Y).Pinned(Anchor.TopLeft, x, -y);

    /// <summary>Large drawings are painted in pieces, so that their clear parts take no room.</summary>
    /// <param name="right">How far to the right they stand.</param>
    private static RectNode Scenery(IEnumerable<DrawingPart> parts, Color color, float right)
    {
        var scenery = new RectNode("Scenery").Filling(left: right, right: -right);
        foreach (var (part, sprite) in parts.SelectMany(static part => part.Sprites.Select(layer => (part, layer.Sprite))))
        {
            var corner = part.Pivot - sprite.Pivot;
            scenery.Add(new RectNode(part.Name) { new Image { Sprite = sprite, Color = color, IsRayCastTarget = false } }
                .Sized(sprite.Size.X, sprite.Size.Y).Pinned(Anchor.TopLeft, corner.X, -corner.Y));
        }
        return scenery;
    }

    private static Image Show(Drawing drawing, Color color) => new() { Sprite = drawing.Whole, Color = color, IsRayCastTarget = false };
}
