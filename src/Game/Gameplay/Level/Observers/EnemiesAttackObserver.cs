/*
 * Start makes a frame-counted action, Update feeds it the clock's delta, and Stop drops it and
 * resets the enemies' attack. Before Start and after Stop, updates do nothing.
 */
using Zorvel.Framework.States;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Level;

/// <summary>Lets the enemies attack in a steady rhythm.</summary>
public sealed class EnemiesAttackObserver(IZorvelRuntimeService runtimeService, World world) : IUpdatableState
{
    private const int StepsBetweenAttacks = 3;

    private InvokeActionByFrame? _attack;

    public void Start() => _attack = new InvokeActionByFrame(CheckEnemiesAttack, StepsBetweenAttacks);

    public void Stop()
    {
        _attack = null;
        runtimeService.CurrentEnemiesController.ResetAttack();
    }

    public void Update() => _attack?.Update(world.Clock.Delta);

    private void CheckEnemiesAttack()
    {
        // Looked up at each check, so the tower is the present level's.
        var tower = runtimeService.Level.Tower;
        runtimeService.CurrentEnemiesController.AttackCheck(tower.Blocks.List, tower.Player);
    }
}
