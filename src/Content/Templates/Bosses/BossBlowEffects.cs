using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>Splinters fly from every block that a boss hits, and the hero sees stars.</summary>
public sealed class BossBlowEffects(ParticleSystem splinters, ParticleSystem stars) : WeaponAttackEffectComponent
{
    public override void Attack(Healthable attackedEnemy) =>
        (attackedEnemy is Block ? splinters : stars).Emit(1, attackedEnemy.DamageColliderComponent.Center + new Vector2(0.5f, 0));
}
