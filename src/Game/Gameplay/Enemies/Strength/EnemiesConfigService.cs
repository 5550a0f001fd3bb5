using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Services;

namespace Zorvel.Gameplay.Enemies;

/// <summary>How strong enemies are in the stages of the player's level.</summary>
public interface IEnemyConfigService
{
    /// <summary>The health factor of a class of enemy in the running stage.</summary>
    float GetEnemyCoef(EnemyTypes enemyTypes);

    /// <summary>The health factor of the enemy tower of a stage.</summary>
    float GetTowerCoef(int stage);
}

/// <inheritdoc/>
public sealed class EnemiesConfigService(
    IConfigService configService, GeneralProgressService generalProgressService, LevelProgressService levelProgressService)
    : IEnemyConfigService
{
    public float GetEnemyCoef(EnemyTypes enemyTypes)
    {
        if (!configService.EnemyStageHpCoefEnabled)
            return 1;
        var stage = DataOf(levelProgressService.CurrentStageIndex);
        return enemyTypes switch
        {
            EnemyTypes.Small => stage.SmallMobCoef,
            EnemyTypes.SmallRanged => stage.SmallRangedMobCoef,
            EnemyTypes.Big => stage.BigMobCoef,
            EnemyTypes.Elite => stage.EliteMobCoef,
            EnemyTypes.Flying => stage.FlyingMobCoef,
            _ => stage.EliteFlyingMobCoef,
        };
    }

    public float GetTowerCoef(int stage) => configService.EnemyStageHpCoefEnabled ? DataOf(stage).TowerHpCoef : 1;

    /// <summary>The last row also holds for all later levels.</summary>
    private EnemyStageData DataOf(int stage)
    {
        var levels = configService.EnemyHpStageCoefConfig.Elements;
        var level = levels[Math.Min(generalProgressService.LevelShowNumber, levels.Count) - 1];
        return stage switch
        {
            0 => level.Stage_1,
            1 => level.Stage_2,
            2 => level.Stage_3,
            3 => level.Stage_4,
            _ => level.Stage_5,
        };
    }
}
