using Zorvel.Framework.Panels;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.States;
using Zorvel.Modes.Boss;
using Zorvel.Services;

namespace Zorvel.Application;

/// <summary>The boss mode runs while this state is active.</summary>
public sealed class LoadBossModeState(
    World world,
    ISceneLoader sceneLoader,
    IPanelService panelService,
    IGameModesService gameModesService,
    IGlobalRuntimeService globalRuntimeService) : State
{
    public override async Task Enter()
    {
        await sceneLoader.LoadSceneFromAddressable(SceneNames.BossScene);
        await world.Waits.Until(() => gameModesService.BossStateMachine is { Initialized: true });
        var machine = gameModesService.BossStateMachine!;
        machine.SetupNewToken();
        machine.EnterState<ZorvelBossBootstrapState>();
    }

    public override Task Exit()
    {
        globalRuntimeService.IsExitFromBossMode = true;
        var machine = gameModesService.BossStateMachine!;
        machine.EnterState<ZorvelBossCleanupState>();
        machine.StopMachine();
        panelService.DestroyModePanels();
        sceneLoader.UnloadSceneFromCached(SceneNames.BossScene).Forget();
        return Task.CompletedTask;
    }
}
