using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Modes.Boss;

/// <summary>One controller leads all fights of a visit.</summary>
public sealed class ZorvelBossSetupBossMode(ZorvelRuntimeService runtimeService, BossModeController controller) : State
{
    public override Task Enter()
    {
        runtimeService.CurrentEnemiesController = controller;
        StateMachine.EnterState<ZorvelBossAddressableCheckState>();
        return Task.CompletedTask;
    }
}
