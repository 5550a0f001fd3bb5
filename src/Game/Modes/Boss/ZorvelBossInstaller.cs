using Zorvel.Framework.Scenes;
using Zorvel.Modes.Classic;

namespace Zorvel.Modes.Boss;

/// <summary>Binds the services of the boss mode.</summary>
public sealed class ZorvelBossInstaller : SceneInstaller
{
    [Inject] private readonly IGameModesService _gameModesService = null!;

    public override void InstallBindings(Container container)
    {
        container.Bind<ISceneService<ZorvelGameSceneComponentsProvider>, SceneService<ZorvelGameSceneComponentsProvider>>()
            .With(SceneNames.BossScene);
        container.BindSelf<ZorvelBossStateMachine>();
        var machine = _gameModesService.BossStateMachine = container.Resolve<ZorvelBossStateMachine>();
        machine.EnterState<ZorvelBossConfirmInitializationState>();
    }
}
