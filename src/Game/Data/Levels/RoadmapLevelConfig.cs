namespace Zorvel.Data;

/// <summary>How one level stands on the road map.</summary>
public sealed record RoadmapLevelConfig
{
    public int DifficultyId { get; init; }

    /// <summary>Names the level in analytics.</summary>
    public string Name { get; init; } = "";

    /// <summary>The key of the name that players read.</summary>
    public string LocalizedName { get; init; } = "";

    public string RoadmapSprite { get; init; } = "";
}
