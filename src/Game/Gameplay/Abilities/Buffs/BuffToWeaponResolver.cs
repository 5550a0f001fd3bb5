/*
 * Maps a buff to its effects: a component on each matching weapon, and a price or damage modifier
 * for the booster of that weapon kind. The overload without a weapon walks the tower's blocks and
 * calls the other for each match, which then serves both the weapon and the booster. Components
 * get numbers improved by weapon leveling, while boosters get the plain ones. Processing a buff
 * again replaces its component, because BuffHolder keeps one of each class.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Turns a buff into a component on its weapons, and into modifiers of their booster.</summary>
public sealed class BuffToWeaponResolver(
    IZorvelRuntimeService runtimeService, IBoosterService boosterService, WeaponLevelingService weaponLevelingService)
{
    /// <summary>For every weapon of its kind on the tower.</summary>
    public void Process(BuffInstance buff)
    {
        foreach (var block in runtimeService.Level.Tower.Blocks.List)
        {
            // A block may stand without a weapon, and such blocks are passed over.
            if (block.CurrentWeapon is { } weapon && weapon.WeaponType == buff.Config.WeaponType)
                Process(buff, weapon);
        }
    }

    public void Process(BuffInstance buff, BlockWeapon weapon)
    {
        // Each weapon gets a component of its own, since it becomes part of that weapon's node.
        // Null means that the buff concerns the booster alone.
        if (ResolveWeaponBuff(buff) is { } component)
            weapon.BuffHolder.AddBuff(component);
        ResolveBoosterBuff(buff);
    }

    /// <summary>Its numbers with what the level of the weapon kind adds.</summary>
    public BuffData GetImprovedData(BuffInstance buff)
    {
        // The bonus is asked for by the level counted from 1, the table by the index counted from
        // 0: a buff with index 2 takes the bonus of level 3. Without improved data the plain data
        // serves.
        var bonus = weaponLevelingService.GetAdditionalBuffValue(buff.Config.WeaponType, buff.Config.BuffType, buff.Level);
        return buff.Config.GetImprovedData(buff.LvlIndex, bonus) ?? buff.Data;
    }

    /// <summary>
    /// The first arm that fits wins, so narrow ones must stay above general ones: Rocket's radius
    /// before the radius of other kinds, PlasmaGunExplosion before other LaserExplosionData. Often
    /// the class of the data decides together with the weapon: AdditionalChanceBuffData gives
    /// different components for PlasmaGun and Rocket, and throws for other kinds. A new combination
    /// therefore needs an arm here. A stun also carries its plain stun time, for the booster.
    /// </summary>
    private BuffComponent? ResolveWeaponBuff(BuffInstance buff) => (buff.Config.WeaponType, buff.Config.BuffType, GetImprovedData(buff)) switch
    {
        (_, BuffType.boosterPrice, _) => null,
        (_, BuffType.damage, SingleValueBuffData data) => new WeaponDamageBuff(data),
        (_, BuffType.attackCooldown, SingleValueBuffData data) => new WeaponCoolDownBuff(data),
        (_, BuffType.attackDuration, SingleValueBuffData data) => new WeaponAttackDurationBuff(data),
        (WeaponType.Rocket, BuffType.attackRadius, SingleValueBuffData data) => new RocketRadiusBuff(data),
        (_, BuffType.attackRadius, SingleValueBuffData data) => new FlamethrowerRadiusBuff(data),

        (WeaponType.MachineGun, _, MachineGunExtraBulletData data) => new MachineGunIncrementBulletsCountBuff(data),
        (WeaponType.PlasmaGun, _, MachineGunExtraBulletData data) => new PlasmaGunIncrementBulletsCountBuff(data),
        (WeaponType.PlasmaGun, _, AdditionalChanceBuffData data) => new PlasmaGunAdditionalRandomBulletBuff(data),
        (WeaponType.Rocket, _, AdditionalChanceBuffData data) => new RocketIncrementBulletsCountBuff(data),
        (_, _, NewRocketsAfterHitBuffData data) => new SpawnNewRocketsAfterHitBuff(data),
        (_, _, ExtraBulletBuffData data) => new ChangeBoostersSpawnCountBuff(data),

        (_, _, StunBuffData data) => new StunBuff(data, boosterStunTime: ((StunBuffData)buff.Data).StunTime),
        (_, _, CryoFlameTotalFreezeData data) => new CryoFlameTotalFreezeBuff(data),
        (_, _, CryoFlameSlowData data) => new CryoFlameSlowBuff(data),
        (_, _, PlasmaGunSlowBuffData data) => new PlasmaGunSlowBuff(data),
        (_, _, PushData data) => new KnockBackBuff(data),
        (_, _, FlameThrowerBurningData data) => new FlamethrowerFireToEnemyBuff(data),
        (_, _, LaserAdditionalBulletBuffData data) => new LaserAdditionalBulletBuff(data),
        (_, BuffType.PlasmaGunExplosion, LaserExplosionData data) => new ExplosionToEnemyBuff(data, EffectName.PlasmaGunExplosionBuff),
        (_, _, LaserExplosionData data) => new ExplosionToEnemyBuff(data, EffectName.LaserExplosionBuff),
        _ => throw new ArgumentException($"{nameof(BuffToWeaponResolver)} knows no {buff.Config.BuffType} for {buff.Config.WeaponType}.", nameof(buff)),
    };

    /// <summary>The level of the weapon kind adds nothing here.</summary>
    private void ResolveBoosterBuff(BuffInstance buff)
    {
        // Data of other shapes, such as a stun's or a push's, has no modifier for the booster.
        if (buff.Data is not SingleValueBuffData { Value: var factor })
            return;
        var booster = buff.Config.WeaponType.ToBoosterID();
        // A damage buff of 1.2 acts twice: as a WeaponDamageBuff on the weapon and as a multiplier
        // of 1.2 here. A price acts here alone, and other single values, such as a cooldown, leave
        // the booster as it is.
        if (buff.Config.BuffType == BuffType.boosterPrice)
            boosterService.AddPriceModifier(booster, new PriceMultiplier(factor));
        else if (buff.Config.BuffType == BuffType.damage)
            boosterService.AddDamageModifier(booster, new BoosterDamageMultiplier(factor));
    }
}
