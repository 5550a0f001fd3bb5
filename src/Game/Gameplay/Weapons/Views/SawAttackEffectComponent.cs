using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Sparks fly where the blade bites, and the saw shakes.</summary>
public sealed class SawAttackEffectComponent : WeaponAttackEffectComponent
{
    public required Node Blade { get; init; }

    public required float BladeRadius { get; init; }

    public override void Attack(Healthable attackedEnemy)
    {
        if (AttackParticle is { IsEmitting: false } particle)
        {
            var way = attackedEnemy.DamageColliderComponent.Center - Blade.Position;
            particle.Node.Rotation = Angles.Of(way);
            particle.Node.Position = Blade.Position + particle.Node.Right * BladeRadius;
        }
        base.Attack(attackedEnemy);
    }
}
