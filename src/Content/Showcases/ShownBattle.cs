/*
 * Keeps the parts of a shown battle in plain properties that whoever sets the battle up fills in.
 * There is no logic here: the properties that begin as null! must be set before they are read.
 */
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Meta;
using Zorvel.Modes;
using Zorvel.Ui;

namespace Zorvel.Content.Showcases;

/// <summary>Holds the objects of a battle that is only shown.</summary>
public sealed class ShownBattle : IZorvelRuntimeService
{
    public bool NeedUnloadLevel { get; set; }
    public Tower Tower { get; set; } = null!;
    public PlayerOnTower Player { get; set; } = null!;
    public LevelData CurrentLvl { get; set; } = null!;
    /// <summary>
    /// Begins as a new timeline, so it can be read before anything is assigned.
    /// </summary>
    public LevelTimeline LevelTimeline { get; set; } = new();
    public IReadOnlyList<EnemyTower> EnemyTowers { get; set; } = [];
    public BaseEnemiesController CurrentEnemiesController { get; set; } = null!;
    public BaseWindow? PreLevelPanel { get; set; }
    public IZorvelGamePanel GamePanel { get; set; } = null!;
    /// <summary>
    /// Made once with the holder; its contents may be changed, but it can't be replaced.
    /// </summary>
    public TowerConfig TowerConfig { get; } = new();
    public RoadmapLevelConfig? RoadmapLevelConfig => null;
}
