using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>A blow of a boss bangs, splinters fly from every block that it hits, and the hero sees stars.</summary>
public sealed class BossBlowEffects(ParticleSystem splinters, ParticleSystem stars) : WeaponAttackEffectComponent
{
    public override void Attack(Healthable attackedEnemy)
    {
        base.Attack(attackedEnemy);
        (attackedEnemy is Block ? splinters : stars).Emit(1, attackedEnemy.DamageColliderComponent.Center + new Vector2(0.5f, 0));
    }
}
