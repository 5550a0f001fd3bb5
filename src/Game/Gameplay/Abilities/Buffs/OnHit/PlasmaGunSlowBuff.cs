using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Plasma sticks to those whom a bullet or the booster hits, and they stay slow.</summary>
public sealed class PlasmaGunSlowBuff(PlasmaGunSlowBuffData data) : WeaponToEnemyBuff
{
    private readonly SlowMechanism _bullet = new(data.BulletSlowPercent, EffectName.EnemySlime);
    private readonly SlowMechanism _splash = new(data.PlashSlowPercent, EffectName.EnemySlime);

    public override void Initialize() =>
        Node.Need<ThrowingBoosterComponent>().AttachBuff(BuffIdentifiers.PlasmaGunSlowBuffIdentifier, _splash.ApplySlow);

    public override void ApplyBuff(Healthable enemy) => _bullet.ApplySlow(enemy);
}
