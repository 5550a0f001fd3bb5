/*
 * Moves the hit particle to the point of the enemy's bounds nearest the blade, then lets the base
 * class play it.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Stars fly where the boomerang knocks on somebody.</summary>
public sealed class BoomerangAttackEffectComponent : WeaponAttackEffectComponent
{
    public required Node Blade { get; init; }

    public override void Attack(Healthable attackedEnemy)
    {
        // Only an idle particle is moved, and before the base call, which starts it.
        if (AttackParticle is { IsEmitting: false } particle && attackedEnemy.DamageColliderComponent.DamageCollider is { Bounds: var bounds })
            particle.Node.Position = new(
                Math.Clamp(Blade.Position.X, bounds.Left, bounds.Right), Math.Clamp(Blade.Position.Y, bounds.Bottom, bounds.Top));
        base.Attack(attackedEnemy);
    }
}
