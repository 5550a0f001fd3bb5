using System.Numerics;

namespace Zorvel.Content.Scenery;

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
        var random = World.LooksRandom;
        _start = new Vector2(random.Value, random.Value) * room.Size;
        _nearness = random.Range(Farthest, 1);
    }

    private static float Wrap(float value, float length) => value - MathF.Floor(value / length) * length;
}
