using System.Numerics;
using Zorvel.Framework.Extensions;
using static Zorvel.Framework.Extensions.RandomExtensions;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The flight of a booster's rocket: a loop from low on the tower, an arch from high up.</summary>
public sealed class RocketTrajectoryBuilder(RocketTrajectoryBuilderData data) : RocketFlight(data)
{
    private const float NoLoopHeight = 3;

    /// <summary>An arch takes this part of a loop's time.</summary>
    private const float ArchPace = 0.8f;

    private RocketBoosterLegs Legs => Data.RocketBullet.BoosterLegs;

    private float LandingX => MathF.Max(Data.Target().X, Tower.X + NearestLanding);

    protected override void Fly()
    {
        if (Rocket.Position.Y < NoLoopHeight)
            Loop();
        else
            Arch();
    }

    private void Loop()
    {
        MoveY(Tower.Y + 9 + GetRandom(-1f, 2f), Legs.Rise)
            .OnDone(() => MoveY(Data.Target().Y, Legs.Fall).OnDone(Complete));
        MoveX(Tower.X + 7 + GetRandom(-1f, 0.5f), Legs.Out)
            .OnDone(() => MoveX(Tower.X + 3.5f + GetRandom(-1f, 1f), Legs.Back).OnDone(() => MoveX(LandingX, Legs.Forward)));
    }

    private void Arch()
    {
        var (rise, fall) = (Legs.Rise.Seconds * ArchPace, Legs.Fall.Seconds * ArchPace);
        MoveY(Rocket.Position.Y + GetRandom(1.5f, 2f), (rise / 2, Legs.Rise.Ease))
            .OnDone(() => MoveY(Data.Target().Y, (fall + rise / 2, Legs.Fall.Ease)).OnDone(Complete));
        MoveX(Tower.X + 6 + GetRandom(-0.5f, 1f), (rise, Legs.Out.Ease))
            .OnDone(() => MoveX(LandingX, (fall, Legs.Forward.Ease)));
    }
}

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

    private static Vector2 Unit(Vector2 way) => way.Length() > 0.00001f ? Vector2.Normalize(way) : Vector2.Zero;

    private (CubicPath Path, float Length) CreatePath(Vector2 start, Vector2 end)
    {
        var middle = start + Data.WeaponTransform.Right * RandomExtensions.GetRandom(1f, 2f);
        var distance = Vector2.Distance(start, end);
        if (distance <= 2 * Vector2.Distance(start, middle))
            return (new CubicPath(start).Line(end), distance);
        var bend = middle + Unit(middle - start) * distance * Data.RocketBullet.CurveStrength;
        var path = new CubicPath(start)
            .Curve(start + Rocket.Right, middle + Unit(start - middle), middle)
            .Curve(bend, end + Unit(middle - end), end);
        return (path, Vector2.Distance(start, bend) + Vector2.Distance(bend, end));
    }

    private void Stray() =>
        Rocket.TweenPosition(Rocket.Position + Rocket.Right * StrayDistance, StrayDistance / StraySpeed).Ease(Ease.Linear).OnDone(Complete);
}

/// <summary>The hop of a small rocket out of a blast.</summary>
/// <param name="height">Where in the world it turns to fall.</param>
/// <param name="width">Where along the road it lands.</param>
public sealed class RocketTrajectoryBuilderAfterHit(RocketTrajectoryBuilderData data, float height, float width) : RocketFlight(data)
{
    private const float RiseSeconds = 0.3f;
    private const float FallSeconds = 0.4f;
    private const float RoadWidth = 0.2f;

    /// <summary>Near the tower it comes down before the wheels.</summary>
    private float LandingY => Tower.Y + (width > Tower.X + NearestLanding ? RandomExtensions.GetRandom(0, RoadWidth) : -RoadWidth);

    protected override void Fly()
    {
        MoveY(height, (RiseSeconds, Ease.OutCirc)).OnDone(() => MoveY(LandingY, (FallSeconds, Ease.InCirc)).OnDone(Complete));
        MoveX(width, (RiseSeconds + FallSeconds, Ease.OutCirc));
    }
}

/// <summary>What a flight is laid out from.</summary>
/// <param name="WeaponTransform">The launcher's mouth, which looks to its right.</param>
public sealed record RocketTrajectoryBuilderData(RocketBullet RocketBullet, Func<Vector2> Target, Node TowerTransform, Node WeaponTransform);

/// <summary>The timing of a booster's rocket. It rises and falls while it flies out, back and forward again.</summary>
public sealed record RocketBoosterLegs
{
    public (float Seconds, Easing Ease) Rise { get; init; } = (0.7f, Ease.InOutSine);

    public (float Seconds, Easing Ease) Fall { get; init; } = (0.6f, Ease.InQuad);

    public (float Seconds, Easing Ease) Out { get; init; } = (0.45f, Ease.OutSine);

    public (float Seconds, Easing Ease) Back { get; init; } = (0.45f, Ease.InOutSine);

    public (float Seconds, Easing Ease) Forward { get; init; } = (0.4f, Ease.InSine);
}
