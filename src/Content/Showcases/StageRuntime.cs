/*
 * Carries the state of a level for services that ask for it, with nothing filled in beforehand
 * except an empty list of enemy towers and a tower config. A showcase sets the parts it uses.
 */
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Meta;
using Zorvel.Modes;
using Zorvel.Ui;

namespace Zorvel.Content.Showcases;

/// <summary>Of a whole level, a stage has only what its showcase puts there.</summary>
internal sealed class StageRuntime : IZorvelRuntimeService
{
    public bool NeedUnloadLevel { get; set; }
    public Tower Tower { get; set; } = null!;
    public PlayerOnTower Player { get; set; } = null!;
    public LevelData CurrentLvl { get; set; } = null!;
    /// <summary>
    /// Null until it is assigned, so code that reads the timeline needs a showcase that sets one.
    /// </summary>
    public LevelTimeline LevelTimeline { get; set; } = null!;
    public IReadOnlyList<EnemyTower> EnemyTowers { get; set; } = [];
    public BaseEnemiesController CurrentEnemiesController { get; set; } = null!;
    public BaseWindow? PreLevelPanel { get; set; }
    public IZorvelGamePanel GamePanel { get; set; } = null!;
    public TowerConfig TowerConfig { get; } = new();
    public RoadmapLevelConfig? RoadmapLevelConfig => null;
}
