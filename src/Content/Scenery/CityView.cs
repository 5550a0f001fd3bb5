using System.Numerics;
using Zorvel.Content.Loading;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Scenery;

/// <summary>Builds the ruined city in the light of one sky: strips that pass the faster the nearer they are, and small life in them.</summary>
internal sealed class CityView(World world, CityLight light)
{
    private const float Horizon = 1050;
    private const float SkyReach = 8.5f;
    private const float SlowestCloud = 0.035f;
    private const float FrontSpeed = 1.12f;

    private static readonly Vector2 EveningSun = new(-2.1f, 4.1f);

    private readonly Drawing _sky = world.Drawings[$"city/{light.Sky}"];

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
        Strip("front", FrontSpeed),
        Strip("below", FrontSpeed, LiveBelow),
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
                piece.Add(new Drifting(SlowestCloud * (1 + air.Children.Count % 3), SkyReach));
            if (part.Name == "stars")
                piece.Add(new Twinkling(2.7f));
            if (part.Name == "sun" && light.Rays is { } rays)
                air.Add(SunRays(rays));
            air.Add(piece);
        }
        return node;
    }

    /// <summary>They turn slowly about the low sun. Their light is so soft that they are drawn at half their size.</summary>
    private Node SunRays(Color color) => new Node("Rays")
    {
        new SpriteView { Sprite = world.Drawings["city/rays"].Whole, Color = color },
        new Spinner(1.5f),
    }.Scaled(2).At(EveningSun);

    /// <summary>The air between the city and the road, in which the fighters stand out.</summary>
    private Node Haze()
    {
        var drawing = world.Drawings["city/haze"];
        var size = new Vector2(world.Screen.PictureUnits.X * 1.1f, drawing.Size.Y) * Screen.Unit;
        return new Node("Haze")
        {
            new Backdrop(),
            new Node("Air") { new SpriteView { Sprite = drawing.Whole, Size = size, Color = light.Haze } }.At(0, (Horizon - 900) * Screen.Unit),
        };
    }

    /// <summary>Light behind the tower, so that the eye finds it first.</summary>
    private Node Shine() => new Node("Shine")
    {
        new SpriteView { Sprite = world.Drawings["city/glow"].Whole, Color = light.Shine },
    }.Scaled(2.9f, 4.4f).At(0, 1.8f);

    private Node Strip(string name, float speed, Action<Node>? live = null)
    {
        var drawing = world.Drawings[$"city/{name}"];
        var tint = TintOf(name);
        var copies = new List<Node>();
        for (var i = 0; i < 2; i++)
        {
            var copy = new Node(name).At(i * drawing.Size.X * Screen.Unit, 0);
            foreach (var part in drawing.Parts)
                copy.Add(Piece(part, tint));
            live?.Invoke(copy);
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

    private Color TintOf(string strip) => _sky.Has($"tint-{strip}") ? Color.Hex(_sky.Text($"tint-{strip}")) : Color.White;

    private static Node Piece(DrawingPart part, Color tint)
    {
        var node = new Node(part.Name).At(PointOf(part.Pivot.X, part.Pivot.Y));
        foreach (var layer in part.Sprites)
            node.Add(new SpriteView { Sprite = layer.Sprite, Color = tint });
        return node;
    }

    private static Vector2 PointOf(float x, float y) => new Vector2(x, Horizon - y) * Screen.Unit;

    private static void LiveInSkyline(Node copy)
    {
        copy.Find("plume")!.Add(new Swinging(1.6f, 11));
        copy.Find("wheel")!.Add(new Swinging(3, 9, 0.3f));
        copy.Find("hook")!.Add(new Swinging(4, 5));
        copy.Find("bus")!.Add(new Swinging(1.2f, 6, 0.5f));
    }

    private void LiveInRuins(Node copy)
    {
        copy.Find("washing-1")!.Add(new Swinging(5, 2.9f));
        copy.Find("washing-2")!.Add(new Swinging(5, 3.3f, 0.4f));
        copy.Add(ChimneySmoke());
    }

    /// <summary>Somebody still lives there.</summary>
    private Node ChimneySmoke() => new Node("Smoke")
    {
        new ParticleSystem
        {
            Sprites = [world.Drawings["city/puff"].Whole], Color = TintOf("ruins"),
            Loops = true, Rate = 0.9f, Shape = EmissionShape.Jet(80, 16), Speed = (0.25f, 0.4f), Life = (3, 4), Size = (0.5f, 0.9f), Turn = (-20, 20),
            SizeOverLife = new Curve { { 0, 0.4f }, { 0.3f, 0.9f }, { 1, 1.7f } },
            ColorOverLife = new Gradient { { 0, "#FFFFFF00" }, { 0.15f, "#FFFFFFB0" }, { 1, "#FFFFFF00" } },
        },
    }.At(PointOf(1026, 762));

    private void LiveInStreet(Node copy)
    {
        var tint = TintOf("street");
        var lamp = Piece(world.Drawings["city/lamp"]["head"], tint);
        lamp.Add(new Swinging(9, 2.6f));
        copy.Add(lamp);
        if (light.LampsBurn)
            copy.Add(LampLight());
        copy.Add(BirdAt(178, 870, tint));
        copy.Add(BirdAt(1040, 1009, tint));
        copy.Add(BirdAt(1092, 1007, tint));
        copy.Add(BirdAt(1800, 1000, tint));
    }

    /// <summary>What goes on under the road does not care about the war above.</summary>
    private static void LiveBelow(Node copy)
    {
        copy.Find("head")!.Add(new Swinging(4, 3.4f));
        copy.Find("flame")!.Add(new Swinging(9, 0.8f));
        copy.Find("worm")!.Add(new Swinging(12, 2.7f));
        foreach (var eyes in new[] { "eyes-1", "eyes-2", "eyes-3" })
            copy.Find(eyes)!.Add(new Blinking());
    }

    private Node LampLight()
    {
        var glow = world.Drawings["city/glow"].Whole;
        var material = new Material { Additive = true };
        return new Node("Light")
        {
            new SpriteView { Sprite = glow, Color = Color.Hex("#FFC97A90"), Material = material },
            new Node("Cone") { new SpriteView { Sprite = glow, Color = Color.Hex("#FFB86A48"), Material = material } }.Scaled(1.6f, 2.6f).At(0, -1.5f),
        }.At(PointOf(221, 890));
    }

    private Node BirdAt(float x, float y, Color tint)
    {
        var drawing = world.Drawings["city/bird"];
        var bird = Figure.Build(drawing, "feet");
        foreach (var view in bird.GetAllInChildren<SpriteView>())
            view.Color = tint;
        bird.Add(new Bird { Wing = bird.Find("wing")!, FarWing = bird.Find("wing-far")! });
        return bird.At(PointOf(x, y));
    }
}
