namespace Zorvel.Services.Balance;

/// <summary>Fits the strength of tower and enemies to the player.</summary>
public interface IAdaptiveBalanceService
{
    /// <summary>What the hero deals in a second, by and large.</summary>
    float GetPlayerAttack();

    float GetBlockHp(int level);

    /// <summary>The health of the enemy tower.</summary>
    /// <param name="stageNumber">Counted from 1, as in all of these.</param>
    float GetTowerHp(int stageNumber);

    /// <summary>What one block of the expected tower deals in a second.</summary>
    float GetBlockAttack(int stageNumber);

    float GetEnemyHpMultiplier(int stageNumber, float additionalHpCoef);

    float GetEnemyAttackMultiplier(int stageNumber);
}
