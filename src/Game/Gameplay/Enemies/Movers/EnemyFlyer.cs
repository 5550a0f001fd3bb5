using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Steers to a point near its target and picks a new one every few steps, so that a swarm hovers round the tower.</summary>
public class EnemyFlyer : EnemyMover
{
    private const float Impulse = 150;
    private const float EntryHeight = 5;
    private const float AboveTarget = 0.5f;
    private const float Nowhere = 0.00001f;
    private const float FarLeft = -100;

    /// <summary>Above it a flyer would pass behind the title and the buttons of the battle.</summary>
    private const float Highest = 5.4f;

    private static readonly Vector2 Drift = new(0, 0.03f);

    private int _moveCounter;

    /// <summary>How far before its target it flies.</summary>
    public float PlayerDelay { get; init; } = 4;

    /// <summary>Where it flies if it doesn't keep to the height of its target; some kinds count it from there.</summary>
    public float Height { get; init; } = 0.5f;

    /// <summary>Physics steps from one point to the next.</summary>
    public int IterationsForSetFlyVec { get; set; } = 12;

    /// <summary>How far its points are scattered.</summary>
    public float ClusterSize { get; set; } = 2.5f;

    /// <summary>It keeps to the height of its target.</summary>
    public bool IsPlayerTarget { get; init; }

    protected Vector2 FlyTargetPoint { get; set; }

    /// <summary>How fast the target rolls.</summary>
    protected Vector2 PlayerVelocity =>
        Exists(Player) ? Player.DamageColliderComponent.DamageCollider?.Body?.Velocity ?? Vector2.Zero : Vector2.Zero;

    protected float DistanceToPoint => Vector2.Distance(Node.Position, FlyTargetPoint);

    protected bool IsTooFast => Body.Velocity.LengthSquared() > Limit * Limit;

    /// <summary>The way out of the picture.</summary>
    protected Vector2 Away => Node.Position with { X = FarLeft };

    /// <summary>Those that come out of an enemy tower start where they are, all others high above their road.</summary>
    public override void Init(float limitSpeed, CapsuleCollider mainCollider, bool isEnemyTowerActivated)
    {
        Body.GravityScale = 0;
        if (!isEnemyTowerActivated)
            Node.Position = InSight(Node.Position + EntryShift());
        base.Init(limitSpeed, mainCollider, isEnemyTowerActivated);
    }

    public override void Move(bool isAttackNow)
    {
        if (++_moveCounter >= IterationsForSetFlyVec)
        {
            _moveCounter = 0;
            FlyTargetPoint = Exists(Player) && Player.HealthComponent.IsAlive ? PointNear(Player.Node.Position) : PointWithoutTarget();
        }
        var distance = DistanceToPoint;
        Drive(distance < Nowhere ? Vector2.Zero : (FlyTargetPoint - Node.Position) / distance);
    }

    public override void Stop() => Body.Velocity = Vector2.Zero;

    /// <summary>Its wings beat evenly, however fast it flies.</summary>
    public override Vector2 GetVelocityForAnimator() => Body.Velocity with { X = Dir };

    protected static Vector2 Scatter(float radius) => RandomExtensions.InsideUnitCircle() * radius;

    /// <summary>Somewhere round a point, in sight of the player.</summary>
    protected Vector2 Near(Vector2 point, float highest = Highest) => InSight(point + Scatter(ClusterSize), highest);

    protected virtual Vector2 EntryShift() => new Vector2(0, EntryHeight) + Scatter(1);

    /// <summary>Whoever keeps to the height of its target follows that to the top of the highest tower.</summary>
    protected virtual Vector2 PointNear(Vector2 target)
    {
        var height = IsPlayerTarget ? target.Y + AboveTarget : Height;
        return Near(new(target.X + PlayerVelocity.X + PlayerDelay, height), MathF.Max(height, Highest));
    }

    protected virtual Vector2 PointWithoutTarget() => Node.Position + Scatter(ClusterSize) + Drift;

    /// <param name="dir">To the point; zero on it.</param>
    protected virtual void Drive(Vector2 dir) => Steer(dir, Impulse);

    /// <summary>The cap on its speed also turns it to the point.</summary>
    protected void Steer(Vector2 dir, float impulse)
    {
        if (IsTooFast)
            Body.Velocity = dir * Limit;
        else
            Body.AddImpulse(dir * impulse);
    }

    /// <summary>What lies too high is mirrored down, so that a swarm keeps its spread.</summary>
    private static Vector2 InSight(Vector2 point, float highest = Highest) => point with { Y = highest - MathF.Abs(highest - point.Y) };
}

/// <summary>Keeps a height of its own beside its target, and slows down as it nears its point.</summary>
public sealed class BirdFlyer : EnemyFlyer
{
    private const float Impulse = 90;

    private float? _playerTargetYOffset;

    public BirdFlyer() => FlyTargetPoint = new Vector2(0, 1);

    public float RadiusToStopAddingVelocity { get; init; } = 0.7f;

    protected override Vector2 EntryShift() => new Vector2(0, RandomExtensions.GetRandom(-1.2f, 0.5f)) + Scatter(1) + base.EntryShift();

    protected override Vector2 PointNear(Vector2 target)
    {
        var offset = _playerTargetYOffset ??= RandomExtensions.GetRandom(-1, 2.5f);
        return Near(new(target.X + 2 * PlayerVelocity.X + PlayerDelay, (IsPlayerTarget ? target.Y : Height) + offset));
    }

    protected override void Drive(Vector2 dir) =>
        Steer(DistanceToPoint < RadiusToStopAddingVelocity ? dir * DistanceToPoint / RadiusToStopAddingVelocity : dir, Impulse);
}

/// <summary>Glides in long lines, and leaves when its target is dead.</summary>
public sealed class EnemySmoothFlyer : EnemyFlyer
{
    public EnemySmoothFlyer() => IterationsForSetFlyVec = 40;

    protected override Vector2 PointNear(Vector2 target) =>
        Near(new(target.X + 2 * PlayerVelocity.X + PlayerDelay, IsPlayerTarget ? target.Y + Height : Height));

    protected override Vector2 PointWithoutTarget() => Away;
}
