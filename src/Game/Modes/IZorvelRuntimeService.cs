using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;
using Zorvel.Ui;

namespace Zorvel.Modes;

/// <summary>Holds the objects of the level that a mode plays.</summary>
public interface IZorvelRuntimeService
{
    Tower Tower { get; set; }

    PlayerOnTower Player { get; set; }

    BaseEnemiesController CurrentEnemiesController { get; set; }

    IZorvelGamePanel GamePanel { get; set; }

    TowerConfig TowerConfig { get; }
}
