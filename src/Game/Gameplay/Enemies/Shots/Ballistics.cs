using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>How a shot must leave to come down on a point.</summary>
public readonly record struct Ballistics(Vector2 Dir, float Speed, float GravityScale)
{
    private const float Gravity = 9.81f;
    private const float LeastAngle = 20;
    private const float MostAngle = 75;
    private const float MostSpeed = 15;

    /// <summary>An arc is flown so much faster than a stone would fly it.</summary>
    private const float Haste = 1.2f;

    /// <param name="way">From the muzzle to the point.</param>
    /// <param name="speed">Units a second.</param>
    public static Ballistics Straight(Vector2 way, float speed) => new(way.Length() > 1e-5f ? Vector2.Normalize(way) : Vector2.Zero, speed, 0);

    /// <summary>Always to the left; the steeper the way, up or down, the higher the arc. Long throws fall short.</summary>
    public static Ballistics Arc(Vector2 way)
    {
        var slope = way == Vector2.Zero ? 0 : MathF.Abs(Angles.Of(-way));
        var (sin, cos) = MathF.SinCos(Math.Clamp(slope + LeastAngle, LeastAngle, MostAngle) * Angles.ToRadians);
        var speed = MathF.Sqrt(MathF.Abs(Gravity * way.X * way.X / (2 * cos * cos * (way.Y + way.X * sin / cos))));
        return new Ballistics(new Vector2(-cos, sin), float.IsNaN(speed) ? 0 : MathF.Min(Haste * speed, MostSpeed), Haste * Haste);
    }
}
