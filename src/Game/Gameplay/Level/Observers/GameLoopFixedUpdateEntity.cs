/*
 * Advances one fixed step of the battle. The distance is read only after the tower has moved, so
 * that the progress gets this step's share and not the last one's.
 */
using Zorvel.Framework.States;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Level;

/// <summary>Moves the battle on: first the enemies, then the tower.</summary>
public sealed class GameLoopFixedUpdateEntity(IZorvelRuntimeService runtimeService, LevelProgressService levelProgressService)
    : IFixedUpdatableState
{
    public void FixedUpdate()
    {
        runtimeService.CurrentEnemiesController.Move();
        var mover = runtimeService.Level.Tower.Mover;
        mover.Move();
        levelProgressService.AddPassedDistance(mover.DistanceDelta);
    }
}
