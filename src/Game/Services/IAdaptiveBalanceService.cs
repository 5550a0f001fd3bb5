using Zorvel.Gameplay.Enemies;

namespace Zorvel.Services;

/// <summary>Fits the strength of tower and enemies to the player.</summary>
public interface IAdaptiveBalanceService
{
    float GetBlockHp(int level);

    /// <summary>The health of the enemy tower at the end of a stage, counted from 1.</summary>
    float GetTowerHp(int stage);

    /// <summary>By how much an enemy's health exceeds that of its kind.</summary>
    /// <param name="stageNumber">Counted from 1.</param>
    /// <param name="enemyType">The class of its kind.</param>
    /// <param name="additionalHpCoef">The stage's own factor.</param>
    float GetEnemyHpMultiplier(int stageNumber, EnemyTypes enemyType, float additionalHpCoef);

    /// <summary>By how much an enemy's attack exceeds that of its kind, by the stage counted from 1.</summary>
    float GetEnemyAttackMultiplier(int stageNumber, EnemyTypes enemyType);
}
