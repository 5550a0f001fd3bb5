using Zorvel.Framework.States;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Level;

/// <summary>Brakes the tower before what holds it up, and keeps the enemies' effects going.</summary>
public sealed class GamePlayObserver(IZorvelRuntimeService runtimeService) : IUpdatableState
{
    public void Update()
    {
        var enemies = runtimeService.CurrentEnemiesController;
        var tower = runtimeService.Level.Tower;
        tower.Player.PlayerWeapon.BigTargetOnScene = tower.Mover.CheckStop(enemies.StopObject);
        enemies.UpdateEffects();
    }
}
