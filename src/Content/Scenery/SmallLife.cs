using System.Numerics;

namespace Zorvel.Content.Scenery;

/// <summary>Lets things move as their drawings say: "swing", "spin", "bob", "twinkle" and "blink".</summary>
internal static class SmallLife
{
    /// <summary>Every part of a figure that was built from the drawing.</summary>
    public static void Wake(Node figure, Drawing drawing)
    {
        // Neighbours are out of step, but two copies of a strip never: one takes the place of the other unseen.
        foreach (var part in drawing.Parts.Where(static part => part.Name != ""))
            Wake(figure.Find(part.Name)!, part, part.Pivot.X * 0.0137f % 1);
    }

    /// <param name="phase">Where in its movement it begins, from 0 to 1.</param>
    public static void Wake(Node node, DrawingNotes notes, float phase)
    {
        if (notes.Has("swing"))
            node.Add(new Swinging(notes.Numbers("swing")[0], notes.Numbers("swing")[1], phase));
        if (notes.Has("spin"))
            node.Add(new Spinning(notes.Number("spin")));
        if (notes.Has("bob"))
            node.Add(new Bobbing(notes.Numbers("bob")[0] * Screen.Unit, notes.Numbers("bob")[1], phase));
        if (notes.Has("twinkle"))
            node.Add(new Twinkling(notes.Number("twinkle"), phase));
        if (notes.Has("blink"))
            node.Add(new Blinking());
    }

    public static bool Moves(DrawingPart part) => part.Has("swing") || part.Has("spin") || part.Has("bob");
}

/// <summary>Lets a thing swing about its joint, as something does that hangs in the wind.</summary>
/// <param name="degrees">How far to each side.</param>
/// <param name="seconds">The time of a whole swing.</param>
/// <param name="phase">Where in the swing it begins, from 0 to 1.</param>
public sealed class Swinging(float degrees, float seconds, float phase = 0) : Component, IUpdate
{
    public void Update()
    {
        var swing = (World.Clock.Time / seconds + phase) * MathF.Tau;
        // A slower second swing keeps it from looking like a clock.
        Node.LocalRotation = degrees * (0.75f * MathF.Sin(swing) + 0.25f * MathF.Sin(swing * 0.37f));
    }
}

/// <summary>Turns a thing clockwise, so many degrees a second of game time; what turns alike stays in mesh.</summary>
public sealed class Spinning(float speed) : Component, IUpdate
{
    public void Update() => Node.LocalRotation = -speed * World.Clock.Time % 360;
}

/// <summary>Lets a thing rise and sink about its place.</summary>
/// <param name="height">How far to each side.</param>
/// <param name="seconds">The time of a whole wave.</param>
/// <param name="phase">Where in the wave it begins, from 0 to 1.</param>
public sealed class Bobbing(float height, float seconds, float phase) : Component, IUpdate
{
    private float _rest;

    public void Update() =>
        Node.LocalPosition = Node.LocalPosition with { Y = _rest + height * MathF.Sin((World.Clock.Time / seconds + phase) * MathF.Tau) };

    protected override void OnCreate() => _rest = Node.LocalPosition.Y;
}

/// <summary>Lets the lights of its node grow weaker and stronger.</summary>
public sealed class Twinkling(float seconds, float phase) : Component, IUpdate
{
    private List<SpriteView> _lights = [];

    public void Update()
    {
        var strength = 0.7f + 0.3f * MathF.Sin((World.Clock.Time / seconds + phase) * MathF.Tau);
        foreach (var light in _lights)
            light.Alpha = strength;
    }

    protected override void OnStart() => _lights = Node.GetAllInChildren<SpriteView>();
}

/// <summary>Shuts a pair of eyes for a moment now and then, and sometimes for long.</summary>
public sealed class Blinking : Component, IUpdate
{
    private float _next;
    private bool _isShut;

    public void Update()
    {
        if (World.Clock.Time < _next)
            return;
        _isShut = !_isShut;
        _next = World.Clock.Time + (_isShut ? Pause() : World.SceneryRandom.Range(1.4f, 4));
        Node.LocalScale = new Vector2(1, _isShut ? 0 : 1);
    }

    private float Pause() => World.SceneryRandom.Chance(0.3f) ? World.SceneryRandom.Range(1, 3) : 0.12f;
}

/// <summary>Lets a cloud pass slowly to the left; once it is gone it comes back on the right.</summary>
/// <param name="speed">Units a second.</param>
/// <param name="end">Where it is out of sight.</param>
/// <param name="way">How far to the right of that it comes back.</param>
public sealed class Drifting(float speed, float end, float way) : Component, IUpdate
{
    public void Update()
    {
        var x = Node.LocalPosition.X - speed * World.Clock.Delta;
        Node.LocalPosition = Node.LocalPosition with { X = x < end ? x + way : x };
    }
}
