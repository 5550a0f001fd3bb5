using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Hits of a saw, boomerang, shocker or plasma gun may stun, and so may those of its booster.</summary>
/// <param name="boosterStunTime">The level of the weapon kind does not lengthen it.</param>
public sealed class StunBuff(StunBuffData data, float boosterStunTime) : WeaponToEnemyBuff
{
    [Inject] private readonly Container _container = null!;

    private StunMechanism _stunMechanism = null!;

    public override void Initialize()
    {
        _stunMechanism = _container.Create<StunMechanism>();
        var id = Weapon.WeaponType == WeaponType.PlasmaGun ? BuffIdentifiers.PlasmaGunStunBuffIdentifier : BuffIdentifiers.StunBuffIdentifier;
        Node.Need<ThrowingBoosterComponent>().AttachBuff(id, enemy => TryStun(enemy, data.BoosterChance, boosterStunTime));
    }

    public override void ApplyBuff(Healthable enemy) => TryStun(enemy, data.AttackChance, data.StunTime);

    private void TryStun(Healthable enemy, float chance, float seconds)
    {
        if (Roll(chance))
            _stunMechanism.ApplyStun(enemy, seconds);
    }
}

/// <summary>Plasma sticks to those whom a bullet or the booster hits, and they stay slow.</summary>
public sealed class PlasmaGunSlowBuff(PlasmaGunSlowBuffData data) : WeaponToEnemyBuff
{
    private readonly SlowMechanism _bullet = new(data.BulletSlowPercent, EffectName.EnemySlime);
    private readonly SlowMechanism _splash = new(data.PlashSlowPercent, EffectName.EnemySlime);

    public override void Initialize() =>
        Node.Need<ThrowingBoosterComponent>().AttachBuff(BuffIdentifiers.PlasmaGunSlowBuffIdentifier, _splash.ApplySlow);

    public override void ApplyBuff(Healthable enemy) => _bullet.ApplySlow(enemy);
}

/// <summary>Whoever was in the frost stays slow.</summary>
public sealed class CryoFlameSlowBuff(CryoFlameSlowData data) : WeaponToEnemyBuff
{
    private readonly SlowMechanism _slow = new(data.SpeedMultiplier, EffectName.EnemyChill);

    public override void ApplyBuff(Healthable enemy) => _slow.ApplySlow(enemy);
}

/// <summary>The frost may lock an enemy in ice. When the buff goes, its ice melts.</summary>
public sealed class CryoFlameTotalFreezeBuff(CryoFlameTotalFreezeData data) : WeaponToEnemyBuff
{
    private readonly List<CryoFlameTotalFreezeComponent> _freezeComponents = [];

    [Inject] private readonly Container _container = null!;

    public override void ApplyBuff(Healthable enemy)
    {
        if (enemy is not SimpleEnemy victim || !CryoFlameTotalFreezeComponent.CanFreeze(victim) || !Roll(data.Chance))
            return;
        _freezeComponents.RemoveAll(static freeze => freeze.IsGone);
        _freezeComponents.Add(CryoFlameTotalFreezeComponent.Freeze(victim, data.Length, _container));
    }

    protected override void OnDestroy() => _freezeComponents.ForEach(static freeze => freeze.Destroy());
}

/// <summary>A hit may throw the enemy back.</summary>
public sealed class KnockBackBuff(PushData data) : WeaponToEnemyBuff
{
    [Inject] private readonly IEffectsService _effectsService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public override void ApplyBuff(Healthable enemy)
    {
        if (!Roll(data.Chance) || enemy.AsVictim() is not { } victim)
            return;
        victim.Mover.KnockBack(data.PushValue);
        _effectsService.PlayOn(enemy, EffectName.EnemyPush);
        _audioService.PlaySound(BuffSoundType.BuffPush, at: enemy.Node);
    }
}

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

/// <summary>The keys under which buffs hook into the hits of a booster.</summary>
public static class BuffIdentifiers
{
    public static readonly int StunBuffIdentifier = IndexGenerator.GenerateIndex("StunBuff");
    public static readonly int PlasmaGunStunBuffIdentifier = IndexGenerator.GenerateIndex("PlasmaGunStunBuff");
    public static readonly int PlasmaGunSlowBuffIdentifier = IndexGenerator.GenerateIndex("PlasmaGunSlowBuff");
}
