namespace Zorvel.Services.Balance;

/// <summary>The attempts at one level.</summary>
public sealed class ClassicSummary
{
    /// <summary>Its shown number.</summary>
    public int LevelIndex;

    public bool IsLevelPassed;
    public List<ClassicSummaryAttempt> Attempts = [];

    public float TotalGoldForEnemies() => Attempts.Sum(static attempt => attempt.GoldReceivedForEnemy);

    public float TotalGoldForTowers() => Attempts.Sum(static attempt => attempt.GoldReceivedForTower);

    public float TotalGoldForRandoms() => Attempts.Sum(static attempt => attempt.GoldReceivedForRandom);

    /// <summary>-1 without attempts.</summary>
    public int MaxReachedStage() => Attempts.Select(static attempt => Math.Max(0, attempt.MaxReachedStage)).DefaultIfEmpty(-1).Max();
}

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

/// <summary>One kill.</summary>
public sealed record ClassicSummaryEnemy(string Name);

/// <summary>All that was recorded, as it is stored.</summary>
public sealed class ClassicSummaryData
{
    public List<ClassicSummary>? LevelsSummary = [];
}
