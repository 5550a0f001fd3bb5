namespace Zorvel.Data;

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
