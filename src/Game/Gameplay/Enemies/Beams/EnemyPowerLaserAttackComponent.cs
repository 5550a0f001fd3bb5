namespace Zorvel.Gameplay.Enemies;

/// <summary>The beam of an enemy that holds it on one block.</summary>
public sealed class EnemyPowerLaserAttackComponent : EnemyLaserAttackComponent
{
    /// <summary>So near the tower it raises its hand.</summary>
    public float StopperDistance { get; init; } = 3;
}
