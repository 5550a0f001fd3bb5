namespace Zorvel.Data;

/// <summary>What comes before and during the boss that ends a level.</summary>
public sealed record BossStage
{
    public StageData PreBossStageData { get; init; } = new();

    /// <summary>None if the boss fights alone.</summary>
    public StageData? BossStageData { get; init; }

    /// <summary>Seconds until the boss comes.</summary>
    public float PreBossSpawnTime { get; init; }

    public required BossLevelConfig BossLevelConfig { get; init; }
}
