namespace Zorvel.DevTools;

public sealed class ClassicSummaryAttempt
{
    public List<ClassicSummaryEnemy> KilledEnemies = [];
    public float GoldReceivedForEnemy;

    /// <summary>The consolation after a poor attempt.</summary>
    public float GoldReceivedForRandom;

    public float GoldReceivedForTower;

    /// <summary>Counted from 1.</summary>
    public int MaxReachedStage;
}
