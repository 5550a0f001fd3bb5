using Zorvel.Framework.Scenes;
using Zorvel.Framework.States;
using Zorvel.Modes.Story;
using Zorvel.Services;
using Zorvel.Services.Analytics;

namespace Zorvel.Application;

/// <summary>The story is told while this state is active.</summary>
public sealed class LoadStoryState(
    World world, ISceneLoader sceneLoader, IGameModesService gameModesService, AnalyticsAppService analyticsAppService) : State
{
    public override async Task Enter()
    {
        await sceneLoader.LoadSceneFromAddressable(SceneNames.StoryScene);
        await world.Waits.Until(() => gameModesService.StoryStateMachine is { Initialized: true });
        var machine = gameModesService.StoryStateMachine!;
        machine.SetupNewToken();
        HideLoadingScreen(false).Forget();
        sceneLoader.UnloadScene(SceneNames.LoadingScene);
        machine.EnterState<StoryBootstrapState>();
        analyticsAppService.TrackAppLoaded();
    }

    public override Task Exit()
    {
        gameModesService.StoryStateMachine!.StopMachine();
        sceneLoader.UnloadSceneFromCached(SceneNames.StoryScene).Forget();
        return Task.CompletedTask;
    }
}
