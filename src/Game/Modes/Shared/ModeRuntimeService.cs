using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Flights;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes;

/// <inheritdoc/>
public abstract class ModeRuntimeService<TLevel> : IZorvelRuntimeService where TLevel : LevelConfig
{
    public bool NeedUnloadLevel { get; set; }

    public Tower Tower { get; set; } = null!;

    public PlayerOnTower Player { get; set; } = null!;

    public LevelData CurrentLvl { get; set; } = null!;

    public LevelTimeline LevelTimeline { get; set; } = new();

    public IReadOnlyList<EnemyTower> EnemyTowers { get; set; } = [];

    public BaseEnemiesController CurrentEnemiesController { get; set; } = null!;

    public CameraFollow CameraFollowComponent { get; set; } = null!;

    public SortingOrdersObserver SortingOrdersObserver { get; set; } = null!;

    public MusicSoundType AmbientMusic { get; set; }

    public SoundType AdditionalAmbient { get; set; }

    public MusicSoundType ThemeMusic { get; set; }

    public BaseWindow? PreLevelPanel { get; set; }

    public ZorvelGamePanel GamePanel { get; set; } = null!;

    public CoinsFlightPanel CoinsFlightPanel { get; set; } = null!;

    public FinalCurtainUI FinalCurtain { get; set; } = null!;

    public bool SkipNextX2PopUpDelayTrigger { get; set; }

    public TLevel LevelConfig { get; set; } = null!;

    public TowerConfig TowerConfig => LevelConfig.TowerConfig;

    public RoadmapLevelConfig? RoadmapLevelConfig => LevelConfig?.RoadmapConfig;

    LevelConfig IZorvelRuntimeService.LevelConfig => LevelConfig;
}
