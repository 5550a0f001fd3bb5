/*
 * Holds the settings for coins from boss hits and answers how many coins a hit is worth.
 * GetCoinsAmountBossDamage picks a Resolve overload by the kind of damage, and that picks a field
 * by booster, weapon or player weapon, with CoinsAmountForPassBossDamage as the common fallback.
 * The converter at the end reads the settings from their table.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The coins earned by hitting bosses, the keys to reach them, and where bosses stop growing.</summary>
public sealed class SoftCurrencyBossConfig
{
    /// <summary>
    /// The values set here hold for a new object until something overwrites them.
    /// </summary>
    public float RequiredBossDamageToSpawnCoin = 60f;
    public float CoinsAmountForPassBossDamage = 4f;
    public float[] SawSteps = [];
    public float[] SawBoostSteps = [];
    public float SawCoinsForBossDamage = 3f;
    public float[] FlameSteps = [];
    public float[] FlameBoostSteps = [];
    public float FlameCoinsForBossDamage = 2f;
    public float[] MachineGunSteps = [];
    public float[] MachineGunBoostSteps = [];
    public float MachineGunForBossDamage = 1f;
    public float[] BoomerangSteps = [];
    public float[] BoomerangBoostSteps = [];
    public float BoomerangCoinsForBossDamage = 1f;
    public float[] LaserSteps = [];
    public float[] LaserBoostSteps = [];
    public float LaserCoinsForBossDamage = 1f;
    public float[] RocketSteps = [];
    public float[] RocketBoostSteps = [];
    public float RocketCoinsForBossDamage = 1f;
    public float[] ShockerSteps = [];
    public float[] ShockerBoostSteps = [];
    public float ShockerCoinsForBossDamage = 1f;
    public float[] CryoSteps = [];
    public float[] CryoBoostSteps = [];
    public float CryoGunCoinsForBossDamage = 1f;
    public float[] PlasmaSteps = [];
    public float[] PlasmaBoostSteps = [];
    public float PlasmaGunForBossDamage = 1f;
    public float[] GunSteps = [];
    public float[] GrenadeSteps = [];
    /// <summary>
    /// These two start at 0, so grenade and shotgun hits earn nothing until they are given a value.
    /// </summary>
    public float GrenadeCoinsForBossDamage;
    public float GunCoinsForBossDamage;
    public int KeysCountPerDay;
    public int KeysCountPerAdsReward;
    public int RewardedAdsCount;
    public int LockHpProgressLevel;
    public int LockAttackProgressLevel;

    /// <summary>
    /// Null and other kinds of damage fall to the last arm and give 0. Only the kind of hit counts:
    /// the amount of damage, RequiredBossDamageToSpawnCoin and the step arrays are not looked at.
    /// </summary>
    public float GetCoinsAmountBossDamage(DamageData? damageData) => damageData switch
    {
        BoosterDamageData hit => Resolve(hit),
        WeaponDamageData hit => Resolve(hit),
        PlayerWeaponDamageData hit => Resolve(hit),
        _ => 0f,
    };

    private float Resolve(BoosterDamageData hit) =>
        hit.BoosterType == BoosterType.Grenade ? GrenadeCoinsForBossDamage : CoinsAmountForPassBossDamage;

    private float Resolve(PlayerWeaponDamageData hit) =>
        hit.PlayerWeaponType == PlayerWeaponType.Shotgun ? GunCoinsForBossDamage : CoinsAmountForPassBossDamage;

    /// <summary>
    /// A weapon without an arm here gets the fallback, which starts at 4 and so above the starting
    /// value of each weapon listed (3 at most). A new WeaponType needs its own field and arm to
    /// earn anything else.
    /// </summary>
    private float Resolve(WeaponDamageData hit) => hit.WeaponType switch
    {
        WeaponType.Saw => SawCoinsForBossDamage,
        WeaponType.FlameThrower => FlameCoinsForBossDamage,
        WeaponType.MachineGun => MachineGunForBossDamage,
        WeaponType.Rocket => RocketCoinsForBossDamage,
        WeaponType.Laser => LaserCoinsForBossDamage,
        WeaponType.Boomerang => BoomerangCoinsForBossDamage,
        WeaponType.Shocker => ShockerCoinsForBossDamage,
        WeaponType.CryoFlame => CryoGunCoinsForBossDamage,
        WeaponType.PlasmaGun => PlasmaGunForBossDamage,
        _ => CoinsAmountForPassBossDamage,
    };
}

/// <summary>Reads the coins for hits on a boss.</summary>
public sealed class SoftCurrencyBossConverter(ISheetSource sheets)
    : ParameterConverter<SoftCurrencyBossConfig>(sheets, "Soft currency boss config", SheetConst.GAME_ID, "coins-from-bosses.csv", "1881630853");
