using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Scenery;

/// <summary>Builds the ruined city in the light of one sky: strips that pass the faster the nearer they are, and small life in them.</summary>
internal sealed class CityView(World world, string sky, Color haze, Color shine, bool isDark)
{
    private const float Horizon = 1050;
    private const float SkyReach = 8.5f;

    private readonly Drawing _sky = world.Drawings[$"city/{sky}"];

    public Node Build() => new Node("City")
    {
        new LevelVariant(),
        new SortingGroup(),
        Sky(),
        Strip("skyline", 0.1f, LiveInSkyline),
        Strip("ruins", 0.32f, LiveInRuins),
        Strip("street", 1, LiveInStreet),
        Haze(),
        Strip("road", 1),
        Strip("front", 1.12f),
        Shine(),
    };

    private Node Sky()
    {
        var node = new Node("Sky") { new Backdrop() };
        // A little larger than the picture, whose edge a shaken camera would show.
        var air = new Node("Air").Scaled(1.06f);
        node.Add(air);
        foreach (var part in _sky.Parts)
        {
            var piece = Piece(part, Color.White);
            piece.LocalPosition -= new Vector2(_sky.Size.X / 2 * Screen.Unit, 0);
            if (part.Name.StartsWith("cloud"))
                piece.Add(new Drifting(0.05f + 0.03f * (node.Children.Count % 3), SkyReach));
            air.Add(piece);
        }
        return node;
    }

    /// <summary>The air between the city and the road, in which the fighters stand out.</summary>
    private Node Haze()
    {
        var drawing = world.Drawings["city/haze"];
        var size = new Vector2(world.Screen.PictureUnits.X * 1.1f, drawing.Size.Y) * Screen.Unit;
        return new Node("Haze")
        {
            new Backdrop(),
            new Node("Air") { new SpriteView { Sprite = drawing.Whole, Size = size, Color = haze } }.At(0, (Horizon - 900) * Screen.Unit),
        };
    }

    /// <summary>Light behind the tower, so that the eye finds it first.</summary>
    private Node Shine() => new Node("Shine")
    {
        new SpriteView { Sprite = world.Drawings["city/glow"].Whole, Color = shine },
    }.Scaled(2.9f, 4.4f).At(0, 1.8f);

    private Node Strip(string name, float speed, Action<Node, Color>? live = null)
    {
        var drawing = world.Drawings[$"city/{name}"];
        var tint = _sky.Has($"tint-{name}") ? Color.Hex(_sky.Text($"tint-{name}")) : Color.White;
        var copies = new List<Node>();
        for (var i = 0; i < 2; i++)
        {
            var copy = new Node(name).At(i * drawing.Size.X * Screen.Unit, 0);
            foreach (var part in drawing.Parts)
                copy.Add(Piece(part, tint));
            live?.Invoke(copy, tint);
            copies.Add(copy);
        }
        return new Node(name)
        {
            new ParallaxLayerLabel
            {
                Speed = speed,
                FirstSpriteRenderer = copies[0].GetInChildren<SpriteView>(includeInactive: true),
                RepeatedFirstSpriteRenderer = copies[1].GetInChildren<SpriteView>(includeInactive: true),
            },
            copies[0],
            copies[1],
        };
    }

    private static Node Piece(DrawingPart part, Color tint)
    {
        var node = new Node(part.Name) { LocalPosition = PointOf(part.Pivot.X, part.Pivot.Y) };
        foreach (var layer in part.Sprites)
            node.Add(new SpriteView { Sprite = layer.Sprite, Color = tint });
        return node;
    }

    private static Vector2 PointOf(float x, float y) => new Vector2(x, Horizon - y) * Screen.Unit;

    private static void LiveInSkyline(Node copy, Color tint)
    {
        copy.Find("plume")!.Add(new Swinging(1.6f, 11));
        copy.Find("wheel")!.Add(new Swinging(3, 9, 0.3f));
        copy.Find("hook")!.Add(new Swinging(4, 5));
        copy.Find("bus")!.Add(new Swinging(1.2f, 6, 0.5f));
    }

    private void LiveInRuins(Node copy, Color tint)
    {
        copy.Find("washing-1")!.Add(new Swinging(5, 2.9f));
        copy.Find("washing-2")!.Add(new Swinging(5, 3.3f, 0.4f));
    }

    private void LiveInStreet(Node copy, Color tint)
    {
        var lamp = Part("city/lamp", "head", tint);
        lamp.Add(new Swinging(9, 2.6f));
        copy.Add(lamp);
        if (isDark)
            copy.Add(LampLight());
        copy.Add(BirdAt(178, 870, tint));
        copy.Add(BirdAt(1040, 1009, tint));
        copy.Add(BirdAt(1092, 1007, tint));
        copy.Add(BirdAt(1800, 1000, tint));
    }

    private Node LampLight()
    {
        var glow = world.Drawings["city/glow"].Whole;
        var material = new Material { Additive = true };
        return new Node("Light")
        {
            new SpriteView { Sprite = glow, Color = Color.Hex("#FFC97A90"), Material = material },
            new Node("Cone") { new SpriteView { Sprite = glow, Color = Color.Hex("#FFB86A48"), Material = material } }.Scaled(1.6f, 2.6f).At(0, -1.5f),
        }.At(PointOf(221, 890).X, PointOf(221, 890).Y);
    }

    private Node BirdAt(float x, float y, Color tint)
    {
        var drawing = world.Drawings["city/bird"];
        var bird = Figure.Build(drawing, "feet");
        foreach (var view in bird.GetAllInChildren<SpriteView>())
            view.Color = tint;
        bird.Add(new Bird { Wing = bird.Find("wing")!, FarWing = bird.Find("wing-far")! });
        bird.LocalPosition = PointOf(x, y);
        return bird;
    }

    private Node Part(string drawing, string part, Color tint) => Piece(world.Drawings[drawing][part], tint);
}
