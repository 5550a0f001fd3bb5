using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>What a look says about its attack; each attacker reads what it needs.</summary>
public sealed class AttackDescription : Component
{
    /// <summary>Heard at every hit that its victim survives.</summary>
    public SoundType SoundType { get; init; }

    /// <summary>Where the enemy finds its targets.</summary>
    public BaseAttackAreaComponent? AttackAreaComponent { get; init; }

    public EnemyLaserAttackComponent? LaserAttackComponent { get; init; }

    public EnemyDistanceAttackComponent? DistanceAttackComponent { get; init; }

    /// <summary>Stands on a sleeping node, which wakes when the enemy blows up.</summary>
    public EnemyExplosionAttackComponent? AdditiveAttackComponent { get; init; }

    public EnemyDistanceMedusaAttackComponent? MedusaAttackComponent { get; init; }

    public HangRope? HangRope { get; init; }
}
