using Zorvel.Gameplay.Level;
using Zorvel.Services.Updates;

namespace Zorvel.Modes.Classic;

/// <summary>Sets the battle going: from start to stop, its observers act at every frame and physics step.</summary>
public sealed class UpdatableGameplayService(IUpdateRunnerService updateRunnerService, Container container)
{
    private readonly EnemiesAttackObserver _enemiesAttackObserver = container.Create<EnemiesAttackObserver>();
    private readonly PlayerAttackObserver _playerAttack = container.Create<PlayerAttackObserver>();
    private readonly TowerManualAttackObserver _towerManualAttackObserver = container.Create<TowerManualAttackObserver>();
    private readonly GamePlayObserver _gamePlayObserver = container.Create<GamePlayObserver>();
    private readonly GameLoopFixedUpdateEntity _gameLoopFixedUpdateEntity = container.Create<GameLoopFixedUpdateEntity>();

    private object[] Observers =>
        [_gameLoopFixedUpdateEntity, _enemiesAttackObserver, _playerAttack, _gamePlayObserver, _towerManualAttackObserver];

    public void Start()
    {
        _enemiesAttackObserver.Start();
        _playerAttack.Start();
        foreach (var observer in Observers)
            updateRunnerService.Subscribe(observer);
    }

    public void Stop()
    {
        _enemiesAttackObserver.Stop();
        _playerAttack.Stop();
        foreach (var observer in Observers)
            updateRunnerService.UnSubscribe(observer);
    }
}
