/*
 * Flies like its base class once a launch phase is over. Init ends with TakeOff, which swaps the
 * point interval, the scatter and the throttle for launch values and starts a tween sequence that
 * brings them back one after another. Move keeps running meanwhile and reads the changing values.
 */
using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Takes off slowly and leaning forward, then hovers at a height of its own beside its target.</summary>
public sealed class EnemyJetPackFlyer : EnemyFlyer
{
    private const float NearEnough = 0.3f;
    private const float TakeOffSpeed = 1.5f;
    private const float TakeOffCluster = 0.1f;
    private const int TakeOffIterations = 3;
    private const float TakeOffLean = 15;
    private const float IgnitionSeconds = 0.2f;
    private const float RightingSeconds = 0.5f;

    private float? _playerTargetYOffset;
    /// <summary>
    /// Part of the speed limit in use; 1 is full speed.
    /// </summary>
    private float _throttle = 1;

    public EnemyJetPackFlyer() => FlyTargetPoint = new Vector2(0, 3);

    /// <summary>Seconds in which it comes up to its speed.</summary>
    public float DurationSpeed { get; init; } = 1;

    /// <summary>Carries all that is seen of it.</summary>
    public required Node ContentHolder { get; init; }

    /// <summary>
    /// IsTooFast and Steer both read this, so the throttle lowers the threshold and the capped
    /// speed together.
    /// </summary>
    protected override float Limit => base.Limit * _throttle;

    public override void Init(float limitSpeed, CapsuleCollider mainCollider, bool isEnemyTowerActivated)
    {
        base.Init(limitSpeed, mainCollider, isEnemyTowerActivated);
        TakeOff(limitSpeed);
    }

    protected override Vector2 EntryShift() => new Vector2(0, RandomExtensions.GetRandom(-1.2f, 0.5f)) + Scatter(1) + base.EntryShift();

    protected override Vector2 PointNear(Vector2 target)
    {
        // Chosen once, so it keeps its own height; the sideways offset below is rolled anew for
        // each point.
        var offset = _playerTargetYOffset ??= RandomExtensions.GetRandom(-0.5f, 2);
        var x = target.X + PlayerVelocity.X + PlayerDelay + RandomExtensions.GetRandom(-0.5f, 0);
        return Near(new(x, (IsPlayerTarget ? target.Y : Height) + offset));
    }

    protected override void Drive(Vector2 dir)
    {
        // Within 0.3 of its point it coasts without a push, but a body over the limit is still
        // capped.
        if (IsTooFast || DistanceToPoint > NearEnough)
            base.Drive(dir);
    }

    private void TakeOff(float limitSpeed)
    {
        // Must be read before the next line overwrites them, as the sequence restores these
        // values. For a limitSpeed of 3 the throttle starts at 0.5, which makes the limit 1.5.
        var (iterations, cluster) = (IterationsForSetFlyVec, ClusterSize);
        (IterationsForSetFlyVec, ClusterSize, _throttle) = (TakeOffIterations, TakeOffCluster, TakeOffSpeed / limitSpeed);
        ContentHolder.LocalRotation = TakeOffLean;
        // By default the scatter widens for 0.2 s, the interval returns, speed builds for 1 s and
        // the body rights itself in 0.5 s.
        World.Tweens.Sequence().LinkedTo(this)
            .Append(World.Tweens.To(this, static it => it.ClusterSize, static (it, size) => it.ClusterSize = size, cluster, IgnitionSeconds))
            .Call(() => IterationsForSetFlyVec = iterations)
            .Append(World.Tweens.To(this, static it => it._throttle, static (it, part) => it._throttle = part, 1f, DurationSpeed).Ease(Ease.InExpo))
            .Append(ContentHolder.TweenLocalRotation(0, RightingSeconds));
    }
}
