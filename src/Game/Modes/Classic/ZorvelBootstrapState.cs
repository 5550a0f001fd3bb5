using Zorvel.Framework.Scenes;
using Zorvel.Framework.States;

namespace Zorvel.Modes.Classic;

/// <summary>Prepares the classic mode, once for each load of its scene.</summary>
public sealed class ZorvelBootstrapState(ISceneService<ZorvelGameSceneComponentsProvider> sceneService) : State
{
    public override async Task Enter()
    {
        sceneService.GameSceneComponentsProvider.EnableScene();
        await HideLoadingScreen(true);
    }
}
