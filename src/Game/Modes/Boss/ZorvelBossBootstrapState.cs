using Zorvel.Framework.Scenes;
using Zorvel.Framework.States;
using Zorvel.Modes.Classic;

namespace Zorvel.Modes.Boss;

/// <summary>Prepares the boss mode, once for each load of its scene.</summary>
public sealed class ZorvelBossBootstrapState(ISceneService<ZorvelGameSceneComponentsProvider> sceneService) : State
{
    public override Task Enter()
    {
        sceneService.GameSceneComponentsProvider.EnableScene();
        return Task.CompletedTask;
    }
}
