namespace Zorvel.Services;

/// <summary>Fits the strength of tower and enemies to the player.</summary>
public interface IAdaptiveBalanceService
{
    float GetBlockHp(int level);

    /// <summary>The health of the enemy tower at the end of a stage, counted from 1.</summary>
    float GetTowerHp(int stage);
}
