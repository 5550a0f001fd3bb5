using System.Numerics;

namespace Zorvel.Content.Scenery;

/// <summary>Fills the air before the camera with small things, the more the wider the window is.</summary>
/// <param name="kinds">Each notes how many of it belong into the picture.</param>
/// <param name="tint">For those that don't shine by themselves.</param>
public sealed class MotesInAir(IReadOnlyList<Drawing> kinds, Color tint) : FitsWindow
{
    /// <summary>They wander a little beyond what is seen, where they may turn back.</summary>
    private const float Overlap = 1.06f;

    protected override void Fit()
    {
        foreach (var child in Node.Children)
            child.Destroy();
        var screen = World.Screen;
        var pictures = 1 + 2 * screen.Beside / screen.PictureUnits.X;
        var width = screen.PictureUnits.X * Screen.Unit * Overlap * pictures;
        foreach (var kind in kinds)
        {
            var count = kind.Number("count") * pictures;
            for (var i = 0; i < count; i++)
                Node.Add(Mote(kind, width, i / count));
        }
    }

    private Node Mote(Drawing drawing, float width, float phase)
    {
        var rows = drawing.Has("rows") ? drawing.Point("rows") : new Vector2(-40, 1400);
        var (top, bottom) = (LandBuilder.PointOf(new Vector2(0, rows.X)).Y, LandBuilder.PointOf(new Vector2(0, rows.Y)).Y);
        var look = new SpriteView { Sprite = drawing.Whole, Color = drawing.Has("twinkle") ? Color.White : tint };
        var body = new Node("Look") { look };
        SmallLife.Wake(body, drawing, phase);
        var drift = drawing.Point("drift") * new Vector2(Screen.Unit, -Screen.Unit);
        return new Node("Mote") { new Mote(new Bounds(-width / 2, bottom, width, top - bottom), drift), body };
    }
}

/// <summary>A small thing that drifts through the air before the camera; the larger it is, the nearer, and the faster it passes.</summary>
/// <param name="room">What leaves it on one side comes back on the other.</param>
/// <param name="drift">Units a second, for the nearest.</param>
public sealed class Mote(Bounds room, Vector2 drift) : Component, ILateUpdate
{
    private const float Farthest = 0.55f;
    private const float Waver = 0.22f;

    /// <summary>It shrinks away so far from the top and the bottom, where it would be seen to vanish.</summary>
    private const float Rim = 0.6f;

    private Vector2 _start;
    private float _nearness;

    public void LateUpdate()
    {
        var time = World.Clock.Time;
        var beat = time * (0.5f + _nearness) + _start.X * 7;
        var way = (drift * time - new Vector2(Node.Parent!.Position.X, 0)) * _nearness + new Vector2(MathF.Sin(beat) * Waver, 0);
        var place = _start + way;
        place = new Vector2(Wrap(place.X, room.Width), Wrap(place.Y, room.Height));
        Node.LocalPosition = room.Min + place + new Vector2(0, MathF.Abs(MathF.Sin(beat * 1.3f)) * Waver);
        var presence = drift.Y == 0 ? 1 : MathF.Min(MathF.Min(place.Y, room.Height - place.Y) / Rim, 1);
        Node.LocalScale = new Vector2(_nearness * presence);
    }

    protected override void OnStart()
    {
        var random = World.SceneryRandom;
        _start = new Vector2(random.Value, random.Value) * room.Size;
        _nearness = random.Range(Farthest, 1);
    }

    private static float Wrap(float value, float length) => value - MathF.Floor(value / length) * length;
}
