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

/// <summary>
/// Where the parts of a running mode find its level, its tower and its panels. The states of the mode put them here; nothing
/// is to be read before that.
/// </summary>
public interface IZorvelRuntimeService
{
    /// <summary>The level is to be taken out of memory when the attempt is cleaned up.</summary>
    bool NeedUnloadLevel { get; set; }

    Tower Tower { get; set; }

    PlayerOnTower Player { get; set; }

    LevelData CurrentLvl { get; set; }

    /// <summary>The stages of the running attempt.</summary>
    LevelTimeline LevelTimeline { get; set; }

    /// <summary>One for each stage.</summary>
    IReadOnlyList<EnemyTower> EnemyTowers { get; set; }

    BaseEnemiesController CurrentEnemiesController { get; set; }

    CameraFollow CameraFollowComponent { get; set; }

    SortingOrdersObserver SortingOrdersObserver { get; set; }

    MusicSoundType AmbientMusic { get; set; }

    /// <summary>Heard from time to time during the battle.</summary>
    SoundType AdditionalAmbient { get; set; }

    MusicSoundType ThemeMusic { get; set; }

    BaseWindow? PreLevelPanel { get; set; }

    ZorvelGamePanel GamePanel { get; set; }

    CoinsFlightPanel CoinsFlightPanel { get; set; }

    FinalCurtainUI FinalCurtain { get; set; }

    /// <summary>How long a lost battle is seen before the popup that doubles its coins.</summary>
    float DelayBeforeShowX2PopUp => 2.25f;

    /// <summary>The player gave up, so there is nothing to be seen before the next popup.</summary>
    bool SkipNextX2PopUpDelayTrigger { get; set; }

    LevelConfig LevelConfig { get; }

    TowerConfig TowerConfig { get; }

    /// <summary>None before a level is built.</summary>
    RoadmapLevelConfig? RoadmapLevelConfig { get; }
}
