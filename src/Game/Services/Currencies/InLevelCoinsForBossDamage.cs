using System.Runtime.InteropServices;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Services.Currencies;

/// <summary>
/// Decides which hits on a boss pay coins. Every weapon and booster gathers by itself, at each evolution level; since
/// its threshold grows with the hit, it pays once in so many hits however strong it is.
/// </summary>
public sealed class InLevelCoinsForBossDamage(IConfigService configService, IHeroProgress heroProgress)
{
    private readonly Dictionary<(Enum? Source, int Level), float> _carried = [];

    /// <summary>How often the hit pays.</summary>
    public int Resolve(DamageData damageData)
    {
        var config = configService.SoftCurrencyBossConfig;
        return damageData switch
        {
            WeaponDamageData hit => Take(hit, hit.WeaponType, WeaponSteps(config, hit.WeaponType), hit.WeaponData?.level ?? 0),
            BoosterDamageData { BoosterType: BoosterType.Grenade } hit =>
                Take(hit, hit.BoosterType, config.GrenadeSteps, RarityOf(PlayerStuffType.Booster)),
            BoosterDamageData hit =>
                Take(hit, hit.BoosterType, BoosterSteps(config, hit.BoosterType), hit.WeaponData?.level ?? 0),
            PlayerWeaponDamageData { PlayerWeaponType: PlayerWeaponType.Shotgun } hit =>
                Take(hit, hit.PlayerWeaponType, config.GunSteps, RarityOf(PlayerStuffType.Weapon)),
            PlayerWeaponDamageData hit => throw new ArgumentOutOfRangeException(nameof(damageData), hit.PlayerWeaponType, null),
            _ => Take((null, 0), damageData.Damage, config.RequiredBossDamageToSpawnCoin),
        };
    }

    public void Clear() => _carried.Clear();

    /// <summary>A level past the end of the table counts as its last.</summary>
    private int Take(DamageData hit, Enum source, float[] steps, int level) =>
        Take((source, level), hit.Damage, steps.Length == 0 ? 0 : hit.Damage * steps[Math.Min(level, steps.Length - 1)]);

    private int Take((Enum?, int) key, float damage, float threshold) =>
        CarriedDamage.Take(ref CollectionsMarshal.GetValueRefOrAddDefault(_carried, key, out _), damage, threshold);

    private int RarityOf(PlayerStuffType stuffType) => heroProgress.GetAppliedSingleStuff(stuffType)?.rarityIndex ?? 0;

    private static float[] WeaponSteps(SoftCurrencyBossConfig config, WeaponType weaponType) => weaponType switch
    {
        WeaponType.Saw => config.SawSteps,
        WeaponType.FlameThrower => config.FlameSteps,
        WeaponType.MachineGun => config.MachineGunSteps,
        WeaponType.Rocket => config.RocketSteps,
        WeaponType.Laser => config.LaserSteps,
        WeaponType.Boomerang => config.BoomerangSteps,
        WeaponType.Shocker => config.ShockerSteps,
        WeaponType.CryoFlame => config.CryoSteps,
        WeaponType.PlasmaGun => config.PlasmaSteps,
        _ => throw new ArgumentOutOfRangeException(nameof(weaponType), weaponType, null),
    };

    private static float[] BoosterSteps(SoftCurrencyBossConfig config, BoosterType boosterType) => boosterType switch
    {
        BoosterType.SawBoost => config.SawBoostSteps,
        BoosterType.FlamethrowerBoost => config.FlameBoostSteps,
        BoosterType.MachineGunBoost => config.MachineGunBoostSteps,
        BoosterType.RocketBooster => config.RocketBoostSteps,
        BoosterType.LaserBooster => config.LaserBoostSteps,
        BoosterType.BoomerangBooster => config.BoomerangBoostSteps,
        BoosterType.ShockerBooster => config.ShockerBoostSteps,
        BoosterType.CryoFlameBooster => config.CryoBoostSteps,
        BoosterType.PlasmaGunBooster => config.PlasmaBoostSteps,
        _ => throw new ArgumentOutOfRangeException(nameof(boosterType), boosterType, null),
    };
}
