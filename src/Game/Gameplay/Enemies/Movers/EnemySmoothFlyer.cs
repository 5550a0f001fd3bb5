using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Glides in long lines, and leaves when its target is dead.</summary>
public sealed class EnemySmoothFlyer : EnemyFlyer
{
    public EnemySmoothFlyer() => IterationsForSetFlyVec = 40;

    protected override Vector2 PointNear(Vector2 target) =>
        new Vector2(target.X + 2 * PlayerVelocity.X + PlayerDelay, IsPlayerTarget ? target.Y + Height : Height) + Scatter(ClusterSize);

    protected override Vector2 PointWithoutTarget() => Away;
}
