using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Gameplay.Level;

/// <summary>Fits the strength of tower and enemies to the player.</summary>
public interface IAdaptiveBalanceService
{
    float GetBlockHp(int level);

    /// <summary>The health of the enemy tower.</summary>
    /// <param name="stageNumber">Counted from 1, as in all of these.</param>
    float GetTowerHp(int stageNumber);

    float GetEnemyHpMultiplier(int stageNumber, float additionalHpCoef);

    float GetEnemyAttackMultiplier(int stageNumber);
}

/// <summary>
/// Compares the player's build with the one that the tables start from. A coefficient that grows with won levels, and
/// bends to lost attempts, watched ads and checkpoints, raises or lowers the enemies' health on top of that.
/// </summary>
public sealed class AdaptiveBalanceService(
    IConfigService config,
    ICommonProgress commonProgress,
    WeaponConfigService weaponConfig,
    IHeroStats hero,
    PlayerStuffService equipment,
    IWeaponLevelKitService weaponKit) : IAdaptiveBalanceService
{
    private AdaptiveBalanceData Data => commonProgress.Model.AdaptiveBalanceData;

    private AdaptiveBalanceParamConfig Params => config.AdaptiveBalanceConfig.AdaptiveBalanceParamConfig;

    public float GetBlockHp(int level)
    {
        var blocks = config.UpgradeBlocksConfig;
        return config.AdaptiveBalanceEnabled
            ? blocks.GetHPCoef(level) * hero.FullHealth * blocks.GetHPUpgradeCoef(level)
            : blocks.GetHP(level);
    }

    public float GetTowerHp(int stageNumber) =>
        (GetBlockAttack(stageNumber) * Params.BlockInfluenceHp + Params.PlayerInfluenceHp * equipment.GetPlayerAttack())
        * Stage(stageNumber).TowerHpCoef;

    public float GetEnemyHpMultiplier(int stageNumber, float additionalHpCoef)
    {
        var build = GetBuildAttack(stageNumber) / Params.BlockStartAttack;
        var coef = GetEnemyHpCoef(stageNumber);
        if (Data.PurchaseCoef > 0)
        {
            Log.Balance.Info("* {0}", coef * additionalHpCoef);
            return coef * ((additionalHpCoef + 1) * build);
        }
        Log.Balance.Info("+ {0}", coef + additionalHpCoef);
        return build * (coef + additionalHpCoef);
    }

    public float GetEnemyAttackMultiplier(int stageNumber) => GetBuildHp(stageNumber) / Params.BlockStartHP;

    /// <summary>What the hero deals in a second, by and large.</summary>
    private float GetPlayerAttack() =>
        Params.EfficiencyCoef * (hero.AttackPower * hero.BulletsPerShot) / hero.ReloadTime
        + Params.UseCoef * equipment.GetStuffEffect(PlayerStuffType.Booster);

    /// <summary>What one block of the expected tower deals in a second.</summary>
    private float GetBlockAttack(int stageNumber)
    {
        var kind = weaponKit.GetMaxDistantWeapon();
        var coef = config.AdaptiveBalanceConfig.BuildAdaptiveAtkConfig.AtkData.Find(row => row.WeaponType == kind)?.StrongestWeaponCoef ?? 1;
        var attack = weaponConfig.GetWeaponDataByLevel(kind, Stage(stageNumber).EvolutionNumber).AttackConfig;
        return coef * attack.StartAttackPower / (attack.AttackTime + attack.ReloadTime);
    }

    private float GetBuildAttack(int stageNumber)
    {
        var stage = Stage(stageNumber);
        return stage.BlockCount * (GetBlockHp(stage.BlocksLevel) * Params.BlockInfluenceAttack)
            + Params.PlayerInfluenceAttack * hero.FullHealth;
    }

    private float GetBuildHp(int stageNumber) =>
        GetPlayerAttack() * Params.PlayerInfluenceHp
        + Stage(stageNumber).BlockCount * (GetBlockAttack(stageNumber) * Params.BlockInfluenceHp);

    private float GetEnemyHpCoef(int stageNumber)
    {
        if (Data.CommonCoef <= 0)
        {
            Data.CommonCoef = Params.InitialComplexityCoef;
            commonProgress.SaveData(true);
        }
        Log.Balance.Info("commonCoef: {0}", Data.CommonCoef);
        var corrections = config.AdaptiveBalanceConfig.AdaptiveCorrectCoefConfig;
        return MathF.Max(
            Data.CommonCoef
            + (corrections.For(CorrectPlaceType.Stage, Data.StageAttemptsCount.GetValueOrDefault(stageNumber))
                + corrections.For(CorrectPlaceType.Ads, Data.AdsWatchedCount)
                + corrections.For(CorrectPlaceType.Checkpoint, Data.CheckpointUseCount)),
            Params.MinCorrectCoefValue);
    }

    /// <summary>Stages past the end of the table count as its last.</summary>
    private StagesAdaptiveAtkData Stage(int stageNumber)
    {
        var stages = config.AdaptiveBalanceConfig.StagesAdaptiveAtkConfig.StagesAdaptiveAtkData;
        return stages.Find(stage => stage.Stage == stageNumber) ?? stages[^1];
    }
}
