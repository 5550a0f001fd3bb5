using Zorvel.Data;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.States;
using Zorvel.Services;

namespace Zorvel.Modes.Story;

/// <summary>Tells the story, then goes on to the game.</summary>
public sealed class StoryBootstrapState(
    ISceneService<StoryGameSceneComponentsProvider> sceneService,
    IGlobalRuntimeService globalRuntimeService,
    IModeSwitch modeSwitch) : State
{
    public override Task Enter()
    {
        sceneService.GameSceneComponentsProvider.EnableScene();
        globalRuntimeService.IsStoryWasShown = true;
        modeSwitch.EnterMode(GameMode.Classic);
        return Task.CompletedTask;
    }
}
