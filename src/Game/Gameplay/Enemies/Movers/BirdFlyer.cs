/*
 * Changes where the base flyer aims and how hard it is pushed there.
 */
using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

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
        // Rolled at the first call and then kept, so only the scatter in Near varies its height
        // from point to point.
        var offset = _playerTargetYOffset ??= RandomExtensions.GetRandom(-1, 2.5f);
        return Near(new(target.X + 2 * PlayerVelocity.X + PlayerDelay, (IsPlayerTarget ? target.Y : Height) + offset));
    }

    /// <summary>
    /// At 0.35 from the point the direction is halved, which halves the push, or the capped speed
    /// if it is too fast.
    /// </summary>
    protected override void Drive(Vector2 dir) =>
        Steer(DistanceToPoint < RadiusToStopAddingVelocity ? dir * DistanceToPoint / RadiusToStopAddingVelocity : dir, Impulse);
}
