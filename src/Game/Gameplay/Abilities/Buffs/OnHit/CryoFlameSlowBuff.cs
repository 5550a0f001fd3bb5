/*
 * Hands each enemy hit to a single slow mechanism, built once with the multiplier and the chill
 * effect.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Whoever was in the frost stays slow.</summary>
public sealed class CryoFlameSlowBuff(CryoFlameSlowData data) : WeaponToEnemyBuff
{
    private readonly SlowMechanism _slow = new(data.SpeedMultiplier, EffectName.EnemyChill);

    public override void ApplyBuff(Healthable enemy) => _slow.ApplySlow(enemy);
}
