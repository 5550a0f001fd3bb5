using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Modes.Classic;

/// <summary>Begins every round: the enemies of the classic mode come again, whoever fought last.</summary>
public sealed class ZorvelChooseGameModeState(ZorvelRuntimeService runtimeService, EnemiesController enemiesController) : State
{
    public override Task Enter()
    {
        runtimeService.CurrentEnemiesController = enemiesController;
        StateMachine.EnterState<ZorvelAddressableLevelCheckState>();
        return Task.CompletedTask;
    }
}
