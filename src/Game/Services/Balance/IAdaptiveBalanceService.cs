namespace Zorvel.Services.Balance;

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
