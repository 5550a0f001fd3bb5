using System.Numerics;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Scenery;

/// <summary>Builds the land of a world under one of its skies: strips that pass the faster the nearer they are, and small life in them.</summary>
internal sealed class LandBuilder(DrawingLibrary drawings, string skyName)
{
    private const float Horizon = 1050;
    private const float HazeRow = 900;
    private const float SlowestCloud = 0.035f;
    private const float FrontSpeed = 1.12f;

    /// <summary>What stands before the camera is a little larger than the picture, whose edge a shaken camera would show.</summary>
    private const float Overlap = 1.06f;

    private readonly string _folder = skyName[..skyName.LastIndexOf('/')];
    private readonly Drawing _sky = drawings[skyName];
    private readonly Daylight _light = new(drawings[skyName]);

    private float Width => _sky.Size.X * Screen.Unit * Overlap;

    public Node Build() => new("Land")
    {
        new LevelVariant(),
        new SortingGroup(),
        Sky(),
        Strip("far", 0.1f),
        Strip("middle", 0.32f),
        Strip("near", 1),
        Haze(),
        Strip("road", 1),
        Strip("front", FrontSpeed),
        Strip("below", FrontSpeed),
        Shine(),
        Motes(),
    };

    private static Vector2 PointOf(Vector2 place) => new Vector2(place.X, Horizon - place.Y) * Screen.Unit;

    private Node Sky()
    {
        var air = Figure.Build(_sky, new Vector2(_sky.Size.X / 2, Horizon)).Scaled(Overlap);
        SmallLife.Wake(air, _sky);
        foreach (var (index, part) in _sky.Parts.Where(static part => part.Parent == null).Index())
        {
            var node = air.Children[index];
            if (part.Name.StartsWith("cloud", StringComparison.Ordinal))
                LetDrift(node, part, SlowestCloud * (1 + index % 3));
            if (part.Name == "sun" && _light.Rays is { } rays)
                node.Add(Rays(rays, part.Sprites[0].Order - 1));
        }
        return new Node("Sky") { new Backdrop(), air };
    }

    /// <summary>A cloud comes back on the right as soon as it has left on the left.</summary>
    private void LetDrift(Node node, DrawingPart cloud, float speed)
    {
        var sprite = cloud.Sprites[0].Sprite;
        var way = (_sky.Size.X + sprite.Size.X) * Screen.Unit;
        node.Add(new Drifting(speed, (sprite.Pivot.X - sprite.Size.X - _sky.Size.X / 2) * Screen.Unit, way));
    }

    /// <summary>Their light is so soft that they are drawn at half their size.</summary>
    private Node Rays(Color color, int order) => new Node("Rays")
    {
        new SpriteView { Sprite = drawings["effects/rays"].Whole, Color = color, Order = order },
        new Spinning(-1.5f),
    }.Scaled(2);

    /// <summary>The air between the land and the road, in which the fighters stand out.</summary>
    private Node Haze()
    {
        var drawing = drawings["effects/haze"];
        var air = new Node("Air")
        {
            new SpriteView { Sprite = drawing.Whole, Size = new Vector2(Width, drawing.Size.Y * Screen.Unit), Color = _light.Haze },
        }.At(PointOf(new Vector2(0, HazeRow)));
        return new Node("Haze") { new Backdrop(), air };
    }

    /// <summary>Light behind the tower, so that the eye finds it first.</summary>
    private Node Shine() => new Node("Shine")
    {
        new SpriteView { Sprite = drawings["effects/halo"].Whole, Color = _light.Shine },
    }.Scaled(2.9f, 4.4f).At(0, 1.8f);

    private Node Strip(string name, float speed)
    {
        var drawing = drawings[$"{_folder}/{name}"];
        var length = drawing.Size.X * Screen.Unit;
        var (start, again) = (new SpriteView(), new SpriteView());
        return new Node(name)
        {
            new ParallaxLayerLabel { Speed = speed, FirstSpriteRenderer = start, RepeatedFirstSpriteRenderer = again },
            Stretch(drawing, name, start),
            Stretch(drawing, name, again).At(length, 0),
        };
    }

    /// <param name="start">Shows nothing and marks where the strip begins, which may lie in the open.</param>
    private Node Stretch(Drawing drawing, string name, SpriteView start)
    {
        var tint = _light.TintOf(name == "below" ? "front" : name);
        var stretch = new Node("Stretch") { start, Tinted(Living(drawing), tint) };
        if (_light.IsDark && drawings.Names.Contains($"{drawing.Name}-lights"))
            stretch.Add(Living(drawings[$"{drawing.Name}-lights"]));
        foreach (var chimney in drawing.Has("chimneys") ? drawing.Points("chimneys") : [])
            stretch.Add(Smoke(tint).At(PointOf(chimney)));
        foreach (var perch in drawing.Has("perches") ? drawing.Points("perches") : [])
            stretch.Add(Tinted(Bird(), tint).At(PointOf(perch)));
        return stretch;
    }

    private static Node Living(Drawing drawing)
    {
        var figure = Figure.Build(drawing, new Vector2(0, Horizon));
        SmallLife.Wake(figure, drawing);
        return figure;
    }

    private static Node Tinted(Node figure, Color tint)
    {
        foreach (var view in figure.GetAllInChildren<SpriteView>(includeInactive: true))
            view.Color = tint;
        return figure;
    }

    private Node Smoke(Color tint) => new("Smoke")
    {
        new ParticleSystem
        {
            Sprites = [drawings["effects/puff"].Whole], Color = tint,
            Loops = true, Rate = 0.9f, Shape = EmissionShape.Jet(80, 16), Speed = (0.25f, 0.4f), Life = (3, 4), Size = (0.5f, 0.9f), Turn = (-20, 20),
            SizeOverLife = new Curve { { 0, 0.4f }, { 0.3f, 0.9f }, { 1, 1.7f } },
            ColorOverLife = new Gradient { { 0, "#FFFFFF00" }, { 0.15f, "#FFFFFFB0" }, { 1, "#FFFFFF00" } },
        },
    };

    private Node Bird()
    {
        var bird = Figure.Build(drawings[$"{_folder}/bird"], "feet");
        bird.Add(new Bird { Wing = bird.Find("wing")!, FarWing = bird.Find("wing-far")! });
        return bird;
    }

    private Node Motes()
    {
        var motes = new Node("Motes") { new Backdrop() };
        foreach (var number in _sky.Has("motes") ? _sky.Numbers("motes") : [])
        {
            var drawing = drawings[$"{_folder}/mote-{number}"];
            for (var i = 0; i < drawing.Number("count"); i++)
                motes.Add(Mote(drawing, i / drawing.Number("count")));
        }
        return motes;
    }

    private Node Mote(Drawing drawing, float phase)
    {
        var rows = drawing.Has("rows") ? drawing.Point("rows") : new Vector2(-40, 1400);
        var (top, bottom) = (PointOf(new Vector2(0, rows.X)).Y, PointOf(new Vector2(0, rows.Y)).Y);
        var look = new SpriteView { Sprite = drawing.Whole, Color = drawing.Has("twinkle") ? Color.White : _light.TintOf("near") };
        var body = new Node("Look") { look };
        SmallLife.Wake(body, drawing, phase);
        var drift = drawing.Point("drift") * new Vector2(Screen.Unit, -Screen.Unit);
        return new Node("Mote") { new Mote(new Bounds(-Width / 2, bottom, Width, top - bottom), drift), body };
    }
}

/// <summary>What a sky does to the land below it.</summary>
internal sealed class Daylight(Drawing sky)
{
    private const float Dusk = 0.78f;

    /// <summary>So dark that lamps are lit.</summary>
    public bool IsDark => TintOf("middle") is var tint && 0.3f * tint.R + 0.59f * tint.G + 0.11f * tint.B < Dusk;

    /// <summary>The air between the land and the road.</summary>
    public Color Haze => ColorOf("haze").WithAlpha(IsDark ? 0.22f : 0.28f);

    /// <summary>The light behind the tower.</summary>
    public Color Shine => ColorOf("shine").WithAlpha(IsDark ? 0.4f : 0.54f);

    /// <summary>Of a low sun or moon.</summary>
    public Color? Rays => sky.Has("rays") ? ColorOf("rays").WithAlpha(0.42f) : null;

    public Color TintOf(string strip) => sky.Has($"tint-{strip}") ? ColorOf($"tint-{strip}") : Color.White;

    private Color ColorOf(string value) => Color.Hex(sky.Text(value));
}

/// <summary>Keeps its node before the camera, whatever that does: for what is infinitely far away.</summary>
public sealed class Backdrop : Component, ILateUpdate
{
    public void LateUpdate()
    {
        if (World.Cameras.Main is { } camera)
            Node.Position = camera.Node.Position;
    }
}
