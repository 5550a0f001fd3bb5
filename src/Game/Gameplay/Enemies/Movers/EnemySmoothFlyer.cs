using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Glides in long lines, and leaves when its target is dead.</summary>
public sealed class EnemySmoothFlyer : EnemyFlyer
{
    public EnemySmoothFlyer() => IterationsForSetFlyVec = 40;

    protected override Vector2 PointNear(Vector2 target) =>
        Near(new(target.X + 2 * PlayerVelocity.X + PlayerDelay, IsPlayerTarget ? target.Y + Height : Height));

    protected override Vector2 PointWithoutTarget() => Away;
}
