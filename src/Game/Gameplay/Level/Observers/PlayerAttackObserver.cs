/*
 * Hands one list of enemies, fetched anew at each update, to both the tower's blocks and the
 * hero's weapon. Start and Stop open and close the attack flow of the blocks alone.
 */
using Zorvel.Framework.States;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Level;

/// <summary>Tells all weapons of the tower what they may aim at.</summary>
public sealed class PlayerAttackObserver(IZorvelRuntimeService runtimeService) : IUpdatableState
{
    public void Start() => runtimeService.Level.Tower.Blocks.StartAttackFlow();

    public void Stop() => runtimeService.Level.Tower.Blocks.EndAttackFlow();

    public void Update()
    {
        var enemies = runtimeService.CurrentEnemiesController.GetAllEnemiesList();
        var tower = runtimeService.Level.Tower;
        tower.Blocks.UpdateAvailableTargets(enemies);
        tower.Player.PlayerWeapon.UpdateAvailableTargets(enemies);
    }
}
