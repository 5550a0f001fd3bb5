using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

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
