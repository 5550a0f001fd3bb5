/*
 * Lays the path in coordinates relative to the tower and lets the rocket follow it there, which
 * keeps the curve in step with a moving tower. Fly asks for the target once, CreatePath shapes the
 * way, and Stray takes over at its end in world coordinates.
 */
using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Out of the barrel and in a curve to where the enemy was at the launch, then straight on. The curve travels with the tower.</summary>
public sealed class DefaultRocketTrajectoryBuilder(RocketTrajectoryBuilderData data) : RocketFlight(data)
{
    private const float StrayDistance = 100;
    private const float StraySpeed = 10;

    protected override void Fly()
    {
        var (path, length) = CreatePath(Rocket.Position - Tower, Data.Target() - Tower);
        Rocket.Follow(path, Data.TowerTransform, Data.RocketBullet.Duration * length).Ease(Ease.Linear).OnDone(Stray);
    }

    /// <summary>
    /// Normalizing a zero vector gives NaN, which would spoil the path when two points coincide.
    /// </summary>
    private static Vector2 Unit(Vector2 way) => way.Length() > 0.00001f ? Vector2.Normalize(way) : Vector2.Zero;

    private (CubicPath Path, float Length) CreatePath(Vector2 start, Vector2 end)
    {
        var middle = start + Data.WeaponTransform.Right * RandomExtensions.GetRandom(1f, 2f);
        var distance = Vector2.Distance(start, end);
        if (distance <= 2 * Vector2.Distance(start, middle))
            return (new CubicPath(start).Line(end), distance);
        // The bend lies on the line from start through middle, so both curves meet without a kink.
        // From (0, 0) with middle (1.5, 0), end (8, 6) and strength 0.5 it is (6.5, 0). The length
        // is estimated as the two straight legs over the bend, 6.5 + 6.2.
        var bend = middle + Unit(middle - start) * distance * Data.RocketBullet.CurveStrength;
        var path = new CubicPath(start)
            .Curve(start + Rocket.Right, middle + Unit(start - middle), middle)
            .Curve(bend, end + Unit(middle - end), end);
        return (path, Vector2.Distance(start, bend) + Vector2.Distance(bend, end));
    }

    private void Stray() =>
        Rocket.TweenPosition(Rocket.Position + Rocket.Right * StrayDistance, StrayDistance / StraySpeed).Ease(Ease.Linear).OnDone(Complete);
}
