namespace Zorvel.Services;

/// <summary>Fits the strength of tower and enemies to the player.</summary>
public interface IAdaptiveBalanceService
{
    float GetBlockHp(int level);
}
