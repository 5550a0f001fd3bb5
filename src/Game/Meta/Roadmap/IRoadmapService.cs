namespace Zorvel.Meta.Roadmap;

/// <summary>The road map's view of the levels.</summary>
public interface IRoadmapService
{
    /// <summary>From the first level on, as they stood at the last update.</summary>
    IReadOnlyList<RoadmapLevelData> RoadmapDataList { get; }

    /// <param name="levelIndex">The number of the level that counts as the current one, from 1.</param>
    void UpdateRoadmapData(int levelIndex);
}
