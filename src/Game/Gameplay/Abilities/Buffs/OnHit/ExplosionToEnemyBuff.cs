using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>An enemy that a laser or plasma gun has hit may explode when it dies, whatever kills it.</summary>
public sealed class ExplosionToEnemyBuff(LaserExplosionData data, EffectName effectName) : WeaponToEnemyBuff
{
    [Inject] private readonly Container _container = null!;

    public override void ApplyBuff(Healthable enemy)
    {
        var charge = enemy.Get<DealDamageAfterDeathInRadiusComponent>();
        if (charge == null)
        {
            charge = _container.Add<DealDamageAfterDeathInRadiusComponent>(enemy.Node);
            charge.Initialize(data, enemy, effectName);
        }
        charge.UpdateData(data);
    }
}
