using Zorvel.Data;
using Zorvel.Services.Levels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Meta.Roadmap;

/// <summary>The road map's view of the levels.</summary>
public sealed class RoadmapService(World world, LevelSequenceService levelSequenceService)
{
    /// <summary>However many there are: they come round again.</summary>
    private const int LevelsCount = 500;

    /// <summary>From the first level on, as they stood at the last update.</summary>
    public IReadOnlyList<RoadmapLevelData> RoadmapDataList { get; private set; } = [];

    /// <summary>Loads the pictures of the islands.</summary>
    public async Task Initialize()
    {
        var levels = levelSequenceService.Current();
        var islands = Enumerable.Range(0, levels.LevelClassicCount)
            .Select(index => levels.GetClassicLevel(index).LevelConfig.RoadmapConfig.RoadmapSprite)
            .Where(static island => island != "");
        await world.Drawings.Load(islands);
    }

    /// <param name="levelIndex">The number of the level that counts as the current one, from 1.</param>
    public void UpdateRoadmapData(int levelIndex)
    {
        var levels = levelSequenceService.Current();
        RoadmapDataList = [.. Enumerable.Range(0, LevelsCount).Select(index => Create(levels.GetClassicLevel(index).LevelConfig.RoadmapConfig, index, levelIndex - 1))];
    }

    private RoadmapLevelData Create(RoadmapLevelConfig config, int index, int currentIndex) => new()
    {
        Name = LevelNumberUI.WriteName(index + 1, config.Name),
        LocalizedName = config.LocalizedName,
        LocalizedIndex = index + 1,
        DifficultyId = config.DifficultyId,
        Status = GetStatus(index, currentIndex),
        Icon = config.RoadmapSprite == "" ? null : world.Drawings[config.RoadmapSprite].Whole,
    };

    private static LevelStatus GetStatus(int index, int currentIndex) =>
        index < currentIndex ? LevelStatus.Completed : index > currentIndex ? LevelStatus.Locked : LevelStatus.InProgress;
}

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

/// <summary>How a level stands to the player.</summary>
public enum LevelStatus
{
    InProgress = 1,
    Completed = 2,
    Locked = 3,
}
