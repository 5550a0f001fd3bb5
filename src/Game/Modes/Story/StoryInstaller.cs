using Zorvel.Framework.Scenes;
using Zorvel.Services;

namespace Zorvel.Modes.Story;

/// <summary>Binds the services of the story.</summary>
public sealed class StoryInstaller : SceneInstaller
{
    [Inject] private readonly IGameModesService _gameModesService = null!;

    public override void InstallBindings(Container container)
    {
        container.Bind<ISceneService<StoryGameSceneComponentsProvider>, SceneService<StoryGameSceneComponentsProvider>>()
            .With(SceneNames.StoryScene);
        container.BindSelf<StoryStateMachine>();
        var machine = _gameModesService.StoryStateMachine = container.Resolve<StoryStateMachine>();
        machine.ConfirmInitialization();
    }
}
