using Zorvel.Framework;
using Zorvel.Framework.Application;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.States;

namespace Zorvel.Modes.Story;

/// <summary>Tells the story, then goes on to the game.</summary>
public sealed class StoryBootstrapState(
    ISceneService<StoryGameSceneComponentsProvider> sceneService,
    IGlobalRuntimeService globalRuntimeService,
    GameStateMachine gameStateMachine) : State
{
    public override Task Enter()
    {
        sceneService.GameSceneComponentsProvider.EnableScene();
        globalRuntimeService.IsStoryWasShown = true;
        gameStateMachine.EnterState<LoadZorvelState>();
        return Task.CompletedTask;
    }
}
