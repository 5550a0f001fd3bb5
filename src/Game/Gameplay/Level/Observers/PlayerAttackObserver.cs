using Zorvel.Framework.States;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Level;

/// <summary>Tells all weapons of the tower what they may aim at.</summary>
public sealed class PlayerAttackObserver(IZorvelRuntimeService runtimeService) : IUpdatableState
{
    public void Start() => runtimeService.Tower.Blocks.StartAttackFlow();

    public void Stop() => runtimeService.Tower.Blocks.EndAttackFlow();

    public void Update()
    {
        var enemies = runtimeService.CurrentEnemiesController.GetAllEnemiesList();
        runtimeService.Tower.Blocks.UpdateAvailableTargets(enemies);
        runtimeService.Player.PlayerWeapon.UpdateAvailableTargets(enemies);
    }
}
