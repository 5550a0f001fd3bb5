using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Weapons;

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

/// <summary>Moves a fight of the boss mode on, in which the tower stands.</summary>
public sealed class BossGameLoopFixedUpdateEntity(BossModeController enemies) : IFixedUpdatableState
{
    public void FixedUpdate() => enemies.Move();
}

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
        var tower = runtimeService.Level.Tower;
        runtimeService.CurrentEnemiesController.AttackCheck(tower.Blocks.List, tower.Player);
    }
}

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
