using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Moves one rocket along its path; the rocket itself looks for what it hits. Tweens move it, and its nose follows a little late.</summary>
public abstract class RocketFlight(RocketTrajectoryBuilderData data)
{
    /// <summary>The rocket keeps clear of the tower by so much.</summary>
    protected const float NearestLanding = 2;

    private const float Inertia = 0.3f;

    private Vector2 _previousPosition;

    /// <summary>The path has ended, or it was stopped.</summary>
    public bool IsCompleted { get; private set; }

    protected RocketTrajectoryBuilderData Data => data;

    protected Node Rocket => data.RocketBullet.Node;

    protected Vector2 Tower => data.TowerTransform.Position;

    public void StartMove()
    {
        _previousPosition = Rocket.Position - Rocket.Right;
        Fly();
    }

    /// <summary>At each physics step: turns the rocket along its motion.</summary>
    public void Update()
    {
        Rocket.Right = Inertia * Rocket.Right + (1 - Inertia) * (Rocket.Position - _previousPosition);
        _previousPosition = Rocket.Position;
    }

    public void Stop()
    {
        Rocket.KillTweens();
        Complete();
    }

    protected abstract void Fly();

    protected void Complete() => IsCompleted = true;

    protected Tween MoveX(float to, (float Seconds, Easing Ease) leg) => Rocket.TweenX(to, leg.Seconds).Ease(leg.Ease);

    protected Tween MoveY(float to, (float Seconds, Easing Ease) leg) => Rocket.TweenY(to, leg.Seconds).Ease(leg.Ease);
}

/// <summary>The ways in which a rocket can fly.</summary>
public enum RocketFlightStrategy
{
    DefaultFlight = 0,
    BoosterFlight = 1,
    AfterHitLeft = 2,
    AfterHitUp = 3,
    AfterHitRight = 4,
}

public static class RocketBulletStrategyResolver
{
    public static RocketFlight Resolve(RocketFlightStrategy strategy, RocketTrajectoryBuilderData data) => strategy switch
    {
        RocketFlightStrategy.DefaultFlight => new DefaultRocketTrajectoryBuilder(data),
        RocketFlightStrategy.AfterHitLeft => Hop(data, -2, -1),
        RocketFlightStrategy.AfterHitUp => Hop(data, 0, 0),
        RocketFlightStrategy.AfterHitRight => Hop(data, 1, 2),
        _ => new RocketTrajectoryBuilder(data),
    };

    private static RocketTrajectoryBuilderAfterHit Hop(RocketTrajectoryBuilderData data, float leastAside, float mostAside)
    {
        var start = data.RocketBullet.Node.Position;
        return new(data, start.Y + RandomExtensions.GetRandom(2f, 4f), start.X + RandomExtensions.GetRandom(leastAside, mostAside));
    }
}
