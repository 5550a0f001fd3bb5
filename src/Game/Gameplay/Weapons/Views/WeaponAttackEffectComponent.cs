using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>What is seen when a weapon touches an enemy. Further hits don't disturb it.</summary>
public abstract class WeaponAttackEffectComponent : Component
{
    public ParticleSystem? AttackParticle { get; init; }

    public ClipPlayer? AttackAnimation { get; init; }

    public virtual void Attack(Healthable attackedEnemy)
    {
        if (AttackParticle is { IsEmitting: false } particle)
            particle.Play();
        if (AttackAnimation is { IsPlaying: false } animation)
            animation.Play();
    }
}
