using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Meta;
using Zorvel.Ui;

namespace Zorvel.Modes;

/// <summary>Holds the objects of the level that a mode plays.</summary>
public interface IZorvelRuntimeService
{
    Tower Tower { get; set; }

    PlayerOnTower Player { get; set; }

    LevelData CurrentLvl { get; set; }

    /// <summary>The stages of the running attempt.</summary>
    LevelTimeline LevelTimeline { get; set; }

    /// <summary>One for each stage.</summary>
    IReadOnlyList<EnemyTower> EnemyTowers { get; set; }

    BaseEnemiesController CurrentEnemiesController { get; set; }

    IZorvelGamePanel GamePanel { get; set; }

    TowerConfig TowerConfig { get; }

    /// <summary>None before a level is built.</summary>
    RoadmapLevelConfig? RoadmapLevelConfig { get; }

    /// <summary>The level is to be taken down when the attempt is cleaned up.</summary>
    bool NeedUnloadLevel { get; set; }
}
