using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Meta;
using Zorvel.Ui;

namespace Zorvel.Modes;

/// <summary>Where the parts of a running mode find its level, its tower and its panels.</summary>
public interface IZorvelRuntimeService
{
    /// <summary>The level is to be taken down when the attempt is cleaned up.</summary>
    bool NeedUnloadLevel { get; set; }

    Tower Tower { get; set; }

    PlayerOnTower Player { get; set; }

    LevelData CurrentLvl { get; set; }

    /// <summary>The stages of the running attempt.</summary>
    LevelTimeline LevelTimeline { get; set; }

    /// <summary>One for each stage.</summary>
    IReadOnlyList<EnemyTower> EnemyTowers { get; set; }

    BaseEnemiesController CurrentEnemiesController { get; set; }

    BaseWindow? PreLevelPanel { get; set; }

    IZorvelGamePanel GamePanel { get; set; }

    TowerConfig TowerConfig { get; }

    RoadmapLevelConfig? RoadmapLevelConfig { get; }
}
