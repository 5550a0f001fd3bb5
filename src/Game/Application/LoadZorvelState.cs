using Zorvel.Framework.Panels;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.Startup;
using Zorvel.Framework.States;
using Zorvel.Modes.Classic;
using Zorvel.Services;
using Zorvel.Services.Analytics;

namespace Zorvel.Application;

/// <summary>The classic mode runs while this state is active.</summary>
public sealed class LoadZorvelState(
    World world,
    ISceneLoader sceneLoader,
    IPanelService panelService,
    IGameModesService gameModesService,
    AnalyticsAppService analyticsAppService) : State
{
    public override async Task Enter()
    {
        SetProgressText(LoadingTexts.GAME_SCENE);
        await sceneLoader.LoadSceneFromAddressable(SceneNames.GameScene);
        await world.Waits.Until(() => gameModesService.ZorvelStateMachine is { Initialized: true });
        var machine = gameModesService.ZorvelStateMachine!;
        machine.SetupNewToken();
        machine.EnterState<ZorvelBootstrapState>();
        if (!sceneLoader.HasActiveScene(SceneNames.LoadingScene))
            return;
        analyticsAppService.TrackAppLoaded();
        // The player still looks at the loading screen, whose drawings go with its scene.
        var loadingScreen = LoadingScreenComponent.Instance;
        await world.Waits.While(() => Exists(loadingScreen));
        sceneLoader.UnloadScene(SceneNames.LoadingScene);
    }

    public override Task Exit()
    {
        var machine = gameModesService.ZorvelStateMachine!;
        machine.EnterState<ZorvelOnlyCleanupState>();
        machine.StopMachine();
        panelService.DestroyModePanels();
        sceneLoader.UnloadSceneFromCached(SceneNames.GameScene).Forget();
        return Task.CompletedTask;
    }
}
