namespace Zorvel.Meta.Roadmap;

/// <summary>One level on the road map.</summary>
public sealed record RoadmapLevelData
{
    public required string Name { get; init; }

    /// <summary>The key of the name that players read.</summary>
    public required string LocalizedName { get; init; }

    /// <summary>Counted from 1.</summary>
    public required int LocalizedIndex { get; init; }

    public required int DifficultyId { get; init; }

    public required LevelStatus Status { get; init; }

    /// <summary>The level's island.</summary>
    public Sprite? Icon { get; init; }

    /// <summary>What drifts beside it.</summary>
    public Sprite? FloatingSprite { get; set; }
}
