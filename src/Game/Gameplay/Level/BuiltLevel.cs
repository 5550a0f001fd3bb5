using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Level;

/// <summary>A level that stands, with the player's tower on its road, until it is taken apart.</summary>
public sealed record BuiltLevel
{
    public required LevelConfig LevelConfig { get; init; }

    /// <summary>The stages of this attempt.</summary>
    public required LevelTimeline LevelTimeline { get; init; }

    public required LevelData CurrentLvl { get; init; }

    /// <summary>One for each stage.</summary>
    public required IReadOnlyList<EnemyTower> EnemyTowers { get; init; }

    public required Tower Tower { get; init; }

    public PlayerOnTower Player => Tower.Player;

    public TowerConfig TowerConfig => LevelConfig.TowerConfig;

    public RoadmapLevelConfig RoadmapLevelConfig => LevelConfig.RoadmapConfig;
}
