using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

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
