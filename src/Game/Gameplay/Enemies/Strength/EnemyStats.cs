using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>How strong and fast an enemy is when it comes, by the stage, counted from 0, and the level number that players see.</summary>
public interface IEnemyStats
{
    float GetEnemyHp(int stageIndex, int levelShowNumber, EnemyConfig config);

    /// <summary>Of a shield or the like.</summary>
    float GetEnemyLinkedHp(int stageIndex, int levelShowNumber, EnemyConfig config);

    float GetEnemyAttack(int stageIndex, int levelShowNumber, EnemyConfig config);

    float GetSpeedLimit(int stageIndex, int levelShowNumber, EnemyConfig config);
}

/// <inheritdoc/>
public sealed class EnemyStats(
    IConfigService configService, IEnemyConfigService enemyConfigService, IAdaptiveBalanceService adaptiveBalanceService) : IEnemyStats
{
    /// <summary>A tester's health for all enemies; none if it is not above 0.</summary>
    public float DebugOverridenHealth { get; set; } = -1;

    /// <summary>A tester's speed for all enemies; none if it is not above 0.</summary>
    public float DebugOverridenSpeedLimit { get; set; } = -1;

    public float GetEnemyHp(int stageIndex, int levelShowNumber, EnemyConfig config)
    {
        var parameters = config.EnemyParameters;
        if (configService.AdaptiveBalanceEnabled)
            return GetAdaptiveHp(stageIndex, config);
        var health = DebugOverridenHealth > 0
            ? DebugOverridenHealth
            : parameters.Health(levelShowNumber, configService.EnemyEvoCoefsConfig);
        return health * enemyConfigService.GetEnemyCoef(config.EnemyType);
    }

    public float GetEnemyLinkedHp(int stageIndex, int levelShowNumber, EnemyConfig config) => configService.AdaptiveBalanceEnabled
        ? GetAdaptiveHp(stageIndex, config)
        : config.EnemyParameters.LinkedHealth(levelShowNumber, configService.EnemyEvoCoefsConfig)
            * enemyConfigService.GetEnemyCoef(config.EnemyType);

    public float GetEnemyAttack(int stageIndex, int levelShowNumber, EnemyConfig config) => configService.AdaptiveBalanceEnabled
        ? adaptiveBalanceService.GetEnemyAttackMultiplier(stageIndex + 1) * config.EnemyParameters.BaseAttack
        : config.EnemyParameters.AttackPower(levelShowNumber, configService.EnemyEvoCoefsConfig);

    public float GetSpeedLimit(int stageIndex, int levelShowNumber, EnemyConfig config) => DebugOverridenSpeedLimit > 0
        ? DebugOverridenSpeedLimit
        : config.EnemyParameters.SpeedLimit(stageIndex, levelShowNumber);

    private float GetAdaptiveHp(int stageIndex, EnemyConfig config) =>
        config.EnemyParameters.BaseHealth * adaptiveBalanceService.GetEnemyHpMultiplier(
            stageIndex + 1, enemyConfigService.GetEnemyCoef(config.EnemyType));
}
