namespace Zorvel.Data;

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
