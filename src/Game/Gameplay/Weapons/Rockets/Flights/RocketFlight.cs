using System.Numerics;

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
