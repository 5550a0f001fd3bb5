using Zorvel.Data;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Level;
using Zorvel.Services;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes;

/// <summary>Sets the battle going: from start to stop, its observers act at every frame and physics step.</summary>
public sealed class UpdatableGameplayService(GameMode gameMode, IUpdateRunnerService updateRunnerService, Container container)
{
    private readonly EnemiesAttackObserver _enemiesAttackObserver = container.Create<EnemiesAttackObserver>();
    private readonly PlayerAttackObserver _playerAttack = container.Create<PlayerAttackObserver>();
    private readonly TowerManualAttackObserver _towerManualAttackObserver = container.Create<TowerManualAttackObserver>();
    private readonly GamePlayObserver _gamePlayObserver = container.Create<GamePlayObserver>();

    private readonly IFixedUpdatableState _fixedUpdateEntity = gameMode == GameMode.Boss
        ? container.Create<BossGameLoopFixedUpdateEntity>()
        : container.Create<GameLoopFixedUpdateEntity>();

    private object[] Moving => [_fixedUpdateEntity, _gamePlayObserver];

    private object[] Attacking => [_enemiesAttackObserver, _playerAttack, _towerManualAttackObserver];

    public void StartMoving() => Array.ForEach(Moving, updateRunnerService.Subscribe);

    public void StartAttacks()
    {
        _enemiesAttackObserver.Start();
        _playerAttack.Start();
        Array.ForEach(Attacking, updateRunnerService.Subscribe);
    }

    public void Stop()
    {
        _enemiesAttackObserver.Stop();
        _playerAttack.Stop();
        Array.ForEach([.. Moving, .. Attacking], updateRunnerService.UnSubscribe);
    }
}

/// <summary>Lets the player's finger aim for the hero.</summary>
public sealed class TowerManualAttackObserver(IZorvelRuntimeService runtimeService, ModePanels panels) : IUpdatableState
{
    public void Update()
    {
        var input = panels.GamePanel.PlayerAttackInputArea;
        runtimeService.Level.Player.PlayerWeapon.ManualAttackState(input.PointerDownInArea, input.MousePosition);
    }
}
