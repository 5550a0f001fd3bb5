using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The beam of a laser enemy, and its times.</summary>
public sealed class EnemyLaserAttackComponent : BeamSource
{
    /// <summary>It attacks from no farther away.</summary>
    public float AttackMaxDistance { get; init; } = 8;

    public float AttackDuration { get; init; } = 1;

    /// <summary>Seconds from the end of one beam until it may aim the next.</summary>
    public float AttackDelayDuration { get; init; } = 2;

    public SoundType AttackSound { get; init; }

    /// <summary>Gathers at the muzzle from the aiming to the end of the beam.</summary>
    public ParticleSystem? LaserParticle { get; init; }
}
