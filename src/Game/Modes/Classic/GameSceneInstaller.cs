using Zorvel.Framework.Scenes;

namespace Zorvel.Modes.Classic;

/// <summary>Binds the services of the classic mode.</summary>
public sealed class GameSceneInstaller : SceneInstaller
{
    [Inject] private readonly IGameModesService _gameModesService = null!;

    public override void InstallBindings(Container container)
    {
        container.Bind<ISceneService<ZorvelGameSceneComponentsProvider>, SceneService<ZorvelGameSceneComponentsProvider>>()
            .With(SceneNames.GameScene);
        StartGame(container);
    }

    private void StartGame(Container container)
    {
        container.BindSelf<ZorvelStateMachine>();
        _gameModesService.ZorvelStateMachine = container.Resolve<ZorvelStateMachine>();
        container.Bind<ZorvelStateMachineInitializedConfirmation>();
    }
}
