namespace Zorvel.Data;

/// <summary>The stages of one level in the order in which they are played.</summary>
public sealed class LevelTimeline
{
    public IReadOnlyList<StageData> StageDatas { get; init; } = [];

    public BossStage? BossStage { get; init; }

    /// <summary>The stages of the next attempt: each has its variants, which take turns with every attempt that got so far.</summary>
    public LevelTimeline ForAttempt(Func<int, int> triesOfStage) => new()
    {
        StageDatas = [.. StageDatas.Select((stage, index) => stage.Variant(triesOfStage(index)))],
        BossStage = BossStage,
    };
}

/// <summary>Which enemies come in one stage, how often, and how long the road is.</summary>
public sealed record StageData
{
    /// <summary>The length of a stage that has none of its own.</summary>
    public const float DefaultDistance = 30;

    /// <summary>Seconds until the next enemy, by the seconds that the stage has run.</summary>
    public Curve SpawnDelay { get; init; } = new();

    /// <summary>How likely each kind of the level's enemy list comes.</summary>
    public IReadOnlyList<float> EnemiesProbability { get; init; } = [];

    public IReadOnlyList<SpecialSpawn> SpecialSpawns { get; init; } = [];
    public float Distance { get; init; } = DefaultDistance;

    /// <summary>Whether nothing but <see cref="SpecialSpawns"/> comes.</summary>
    public bool SpawnOnlySpecials { get; init; }

    /// <summary>What takes this stage's place, in turn, after lost attempts.</summary>
    public IReadOnlyList<StageData> AdditionalStages { get; init; } = [];

    /// <summary>The stage itself at first, then its additional ones in turn, then itself again.</summary>
    public StageData Variant(int tries) =>
        tries % (AdditionalStages.Count + 1) is var variant and > 0 ? AdditionalStages[variant - 1] : this;
}

/// <summary>An enemy that comes by the clock or at a place of the road.</summary>
public sealed record SpecialSpawn
{
    public SpecialSpawnType SpawnType { get; init; }

    /// <summary>The kind's place in the level's enemy list.</summary>
    public int Index { get; init; }

    /// <summary>How many of the kind may live before the clock brings another.</summary>
    public int MaxCountOnScene { get; init; }

    public float Delay { get; init; }
    public float DistanceMin { get; init; }
    public float DistanceMax { get; init; }
}

/// <summary>What brings a special enemy.</summary>
public enum SpecialSpawnType
{
    None = -1,
    Delay = 0,
    Distance = 1,
}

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
