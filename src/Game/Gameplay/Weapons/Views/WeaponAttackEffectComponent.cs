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

/// <summary>Stars fly where the boomerang knocks on somebody.</summary>
public sealed class BoomerangAttackEffectComponent : WeaponAttackEffectComponent
{
    public required Node Blade { get; init; }

    public override void Attack(Healthable attackedEnemy)
    {
        if (AttackParticle is { IsEmitting: false } particle && attackedEnemy.DamageColliderComponent.DamageCollider is { Bounds: var bounds })
            particle.Node.Position = new(
                Math.Clamp(Blade.Position.X, bounds.Left, bounds.Right), Math.Clamp(Blade.Position.Y, bounds.Bottom, bounds.Top));
        base.Attack(attackedEnemy);
    }
}

/// <summary>What a jet leaves on those whom it touches: it licks at them here and there, and lights them up.</summary>
public sealed class JetAttackEffectComponent : WeaponAttackEffectComponent
{
    /// <summary>How many of its hits are seen.</summary>
    public float SeenPart { get; init; } = 0.35f;

    public required ParticleSystem Trace { get; init; }

    public required ParticleSystem Shine { get; init; }

    public override void Attack(Healthable attackedEnemy)
    {
        base.Attack(attackedEnemy);
        var random = World.LooksRandom;
        if (!random.Chance(SeenPart) || attackedEnemy.DamageColliderComponent.DamageCollider is not { Bounds: var bounds })
            return;
        var place = bounds.Center + random.InsideUnitCircle() * bounds.Extents * 0.8f;
        Trace.Emit(1, place);
        Shine.Emit(1, place);
    }
}

/// <summary>Sparks fly where the blade bites, and the saw shakes.</summary>
public sealed class SawAttackEffectComponent : WeaponAttackEffectComponent
{
    /// <summary>It cuts with the side that looks away from the tower.</summary>
    private const float FrontOfBlade = 50;

    public required Node Blade { get; init; }

    public required float BladeRadius { get; init; }

    public override void Attack(Healthable attackedEnemy)
    {
        if (AttackParticle is { IsEmitting: false } particle)
        {
            var way = attackedEnemy.DamageColliderComponent.Center - Blade.Position;
            particle.Node.Rotation = Math.Clamp(Angles.Of(way), -FrontOfBlade, FrontOfBlade);
            particle.Node.Position = Blade.Position + particle.Node.Right * BladeRadius;
        }
        base.Attack(attackedEnemy);
    }
}
