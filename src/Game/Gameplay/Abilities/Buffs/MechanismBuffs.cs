/*
 * Changes how a weapon or its booster shoots, once, when the buff is initialized. Each buff looks
 * up the component it needs on its own node and then swaps a mechanism, sets a count or chance, or
 * replaces the hit strategy. The two buffs that raise the bullet count for good also put a damage
 * modifier on the attack power.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>The booster throws more saws, boomerangs, waves or shells.</summary>
public sealed class ChangeBoostersSpawnCountBuff(ExtraBulletBuffData data) : BuffComponent
{
    public override void Initialize()
    {
        var booster = Node.Need<ThrowingBoosterComponent>();
        // The copy leaves the booster's own data as it was; a count of 3 and a value of 2 give a
        // volley of 5.
        var volley = booster.MechanismData with { Count = booster.MechanismData.Count + data.Value };
        // Percent to fraction: 50 becomes 0.5.
        var extraDamage = data.ExtraBulletDamagePercents / 100f;
        // Saws and plasma take the whole count, boomerangs only the number added. Plasma gets no
        // extra damage, and every kind not named here ends in the plasma case.
        booster.ReplaceMechanism(Weapon.WeaponType switch
        {
            WeaponType.Saw => new DoubleSawBoosterMechanism(volley, volley.Count, extraDamage),
            WeaponType.Boomerang => new MultipleBoomerangBoosterMechanism(volley, extraDamage, data.Value),
            WeaponType.Shocker => new MultipleShockerBoosterMechanism(volley, extraDamage),
            _ => new MultiplePlasmaGunBoosterMechanism(volley, volley.Count),
        });
    }
}

/// <summary>More bullets in each shot, all of them weaker.</summary>
public sealed class MachineGunIncrementBulletsCountBuff(MachineGunExtraBulletData data) : BuffComponent
{
    public override void Initialize()
    {
        var bullets = Node.Need<MachineGunWeapon>().Bullets;
        // The data counts only the extra bullets, so 2 there means 3 in a shot. The shooting data
        // must be set by now.
        bullets.ReplaceMechanism(new MultipleBulletsShootingMechanism(bullets.BulletShootingMechanismData!, data.BulletsCount + 1));
        Weapon.WeaponStats.AttackPower.AddModifier(new WeaponDamageFromMachineGunExtraBulletModifier(data.DamageBuff));
    }
}

/// <summary>More balls of plasma in each shot, all of them weaker.</summary>
public sealed class PlasmaGunIncrementBulletsCountBuff(MachineGunExtraBulletData data) : BuffComponent
{
    public override void Initialize()
    {
        // Here the count is handed over as it stands, without the one added for the machine gun.
        Node.Need<PlasmaGunWeapon>().PlasmaGunBulletsHolder.SetBulletsCount(data.BulletsCount);
        Weapon.WeaponStats.AttackPower.AddModifier(new WeaponDamageFromMachineGunExtraBulletModifier(data.DamageBuff));
    }
}

/// <summary>Now and then more balls of plasma in a shot.</summary>
public sealed class PlasmaGunAdditionalRandomBulletBuff(AdditionalChanceBuffData data) : BuffComponent
{
    /// <summary>
    /// The count goes first here, the chance second; the rocket buff passes them the other way
    /// round.
    /// </summary>
    public override void Initialize() => Node.Need<PlasmaGunWeapon>().PlasmaGunBulletsHolder.SetAdditionalBulletsCount(data.Count, data.Chance);
}

/// <summary>Now and then more rockets in a salvo.</summary>
public sealed class RocketIncrementBulletsCountBuff(AdditionalChanceBuffData data) : BuffComponent
{
    public override void Initialize() => Node.Need<RocketWeapon>().RocketStats.AddChanceForAdditionalRocket(data.Chance, data.Count);
}

/// <summary>Small rockets leap out of each explosion.</summary>
public sealed class SpawnNewRocketsAfterHitBuff(NewRocketsAfterHitBuffData data) : BuffComponent
{
    [Inject] private readonly IAudioService _audioService = null!;

    public override void Initialize()
    {
        var launcher = Node.Need<RocketWeapon>();
        // Takes the place of whatever strategy the launcher had. The audio service must be
        // injected before this runs.
        launcher.HitStrategy = new RocketSpawnNewAfterHitStrategy(launcher, data, _audioService);
    }
}
