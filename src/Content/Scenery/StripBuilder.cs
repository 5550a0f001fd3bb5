using System.Numerics;
using Zorvel.Gameplay.Cameras;

namespace Zorvel.Content.Scenery;

/// <summary>
/// Builds a strip of land: a row of stretches that are shown in turn and go on for ever, since each that has passed comes back
/// on the other side.
/// </summary>
internal sealed class StripBuilder(DrawingLibrary drawings, string folder, Daylight light)
{
    /// <summary>The row at which the road begins to hide what stands behind it.</summary>
    private const float Kerb = 1264;

    /// <summary>In a row: enough for the widest window, however much of the last one is seen.</summary>
    private const int Stretches = 6;

    /// <summary>How many of them lie left of where the level begins.</summary>
    private const int Behind = 2;

    /// <summary>Of two stretches: a pixel in a small window. Laid edge to edge they let through what lies behind.</summary>
    private const float Overlap = 2;

    private readonly List<ShownOnce> _sights = [];

    /// <param name="name">Its drawing. A second stretch is named like it with "-2" behind.</param>
    /// <param name="speed">1 for what stands beside the road; less the farther away it is.</param>
    /// <param name="begin">The column of the row, in drawing units from the start of its first stretch, at which the level begins.</param>
    /// <param name="gap">How far apart the stretches lie, for a strip of single things: so a wide window shows none of them twice.</param>
    /// <param name="sight">A drawing for the calm part of those stretches that have one.</param>
    public Node Build(string name, float speed, float begin = 0, float gap = 0, string? sight = null)
    {
        string[] turn = drawings.Names.Contains($"{folder}/{name}-2") ? [name, $"{name}-2"] : [name];
        var tint = light.TintOf(name == "below" ? "front" : name);
        var strip = new Node(name);
        for (var place = -Behind; place < Stretches - Behind; place++)
        {
            var drawing = drawings[$"{folder}/{turn[(place + Behind) % turn.Length]}"];
            var length = drawing.Size.X + gap - Overlap;
            strip.Add(Wandering(Stretch(drawing, place, tint, sight), speed, length * Screen.Unit).At((place * length - begin) * Screen.Unit, 0));
        }
        return strip;
    }

    /// <summary>A strip without a second drawing lets its landmarks stand in every other stretch, so that a wide window shows none of them twice.</summary>
    public static bool IsIn(DrawingPart part, int place) => !part.Has("only") || (int)part.Number("only") == (place % 2 == 0 ? 1 : 2);

    /// <summary>Lets a stretch come back by the length of the row as soon as its end is out of sight.</summary>
    private static Node Wandering(Node stretch, float speed, float length)
    {
        var (lastEnd, end) = (new SpriteView(), new SpriteView());
        return new Node("Place")
        {
            new ParallaxLayerLabel { Speed = speed, FirstSpriteRenderer = lastEnd, RepeatedFirstSpriteRenderer = end },
            new RestsUnseen(stretch, length),
            stretch,
            new Node("Last end") { lastEnd }.At(length * (1 - Stretches), 0),
            new Node("End") { end }.At(length, 0),
        };
    }

    private Node Stretch(Drawing drawing, int place, Color tint, string? sight)
    {
        var stretch = new Node("Stretch") { Tinted(Living(drawing, new Vector2(0, LandBuilder.Horizon), part => IsIn(part, place)), tint) };
        if (light.IsDark && drawings.Names.Contains($"{drawing.Name}-lights"))
            stretch.Add(Living(drawings[$"{drawing.Name}-lights"], new Vector2(0, LandBuilder.Horizon)));
        if (sight != null && drawing.Has("calm"))
            stretch.Add(Sight(sight, tint).At((drawing.Numbers("calm").Average() - drawing.Corner.X) * Screen.Unit, (LandBuilder.Horizon - Kerb) * Screen.Unit));
        foreach (var chimney in drawing.Has("chimneys") ? drawing.Points("chimneys") : [])
            stretch.Add(Smoke(tint).At(LandBuilder.PointOf(chimney)));
        foreach (var perch in drawing.Has("perches") ? drawing.Points("perches") : [])
            stretch.Add(Tinted(Bird(), tint).At(LandBuilder.PointOf(perch)));
        return stretch;
    }

    /// <summary>It covers the strip's own lamps, and is lit by its own.</summary>
    private Node Sight(string name, Color tint)
    {
        var drawing = drawings[name];
        var foot = drawing.Corner + drawing.Size * new Vector2(0.5f, 1);
        var figure = new Node("Figure") { Tinted(Living(drawing, foot), tint) };
        if (light.IsDark && drawings.Names.Contains($"{name}-lights"))
            figure.Add(Living(drawings[$"{name}-lights"], foot));
        return new Node("Sight") { new ShownOnce(figure, drawing.Size.X * Screen.Unit, _sights), figure };
    }

    private static Node Living(Drawing drawing, Vector2 origin, Func<DrawingPart, bool>? shows = null)
    {
        var figure = Figure.Build(drawing, origin, shows: shows);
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
            Sprites = [drawings["effects/puff"].Whole], Color = tint, IsScenery = true,
            Loops = true, Rate = 0.9f, Shape = EmissionShape.Jet(80, 16), Speed = (0.25f, 0.4f), Life = (3, 4), Size = (0.5f, 0.9f), Turn = (-20, 20),
            SizeOverLife = new Curve { { 0, 0.4f }, { 0.3f, 0.9f }, { 1, 1.7f } },
            ColorOverLife = new Gradient { { 0, "#FFFFFF00" }, { 0.15f, "#FFFFFFB0" }, { 1, "#FFFFFF00" } },
        },
    };

    private Node Bird()
    {
        var bird = Figure.Build(drawings[$"{folder}/bird"], "feet");
        bird.Add(new Bird { Wing = bird.Find("wing")!, FarWing = bird.Find("wing-far")! });
        return bird;
    }
}

/// <summary>Lets a part of the land sleep while nobody sees it.</summary>
/// <param name="land">It begins at the component's node.</param>
public sealed class RestsUnseen(Node land, float length) : Component, ILateUpdate
{
    /// <summary>It is up and about before it comes into sight.</summary>
    private const float Margin = 3;

    public void LateUpdate()
    {
        if (World.Cameras.Main is not { Seen: var seen })
            return;
        var left = Node.Position.X;
        land.SetActive(left < seen.Right + Margin && left + length > seen.Left - Margin);
    }
}

/// <summary>Lets a landmark stay away while the window is so wide that another copy of it is still in sight.</summary>
public sealed class ShownOnce(Node figure, float width, List<ShownOnce> all) : Component, ILateUpdate
{
    private bool IsShown => figure.ActiveSelf;

    private bool IsInSight => Node.IsActive && World.Cameras.Main is { Seen: var seen }
        && Node.Position.X + width / 2 > seen.Left && Node.Position.X - width / 2 < seen.Right;

    public void LateUpdate()
    {
        if (!IsInSight)
            figure.SetActive(!IsAnotherSeen());
    }

    protected override void OnCreate() => all.Add(this);

    /// <summary>A window that grows at once wakes several in sight.</summary>
    protected override void OnEnable() => figure.SetActive(!IsAnotherSeen());

    private bool IsAnotherSeen()
    {
        foreach (var other in all)
        {
            if (other != this && other.IsInSight && other.IsShown)
                return true;
        }
        return false;
    }
}
