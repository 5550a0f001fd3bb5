namespace Zorvel.Services.Balance;

/// <summary>Sums up the attempts at each level, for those who balance them. What happens outside of an attempt is not counted.</summary>
public interface IClassicSummaryBuilder
{
    /// <param name="level">Its shown number.</param>
    ClassicSummary? GetSummary(int level) => null;

    void StartAttempt()
    {
    }

    void EnemyDied(string enemyName)
    {
    }

    void AddGoldForEnemy(float gold)
    {
    }

    void AddGoldForRandom(float gold)
    {
    }

    void AddGoldForTower(float gold)
    {
    }

    void OnStageStarted(int currentStageIndex)
    {
    }

    void OnLevelComplete()
    {
    }

    void OnLevelFailed()
    {
    }

    /// <summary>Drops all that it has recorded, so that no later save brings it back.</summary>
    void Forget()
    {
    }
}
