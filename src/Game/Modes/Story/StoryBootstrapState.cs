using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.States;
using Zorvel.Services;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes.Story;

/// <summary>Tells the story, then goes on to the game. It counts as told only when it has ended or was skipped.</summary>
public sealed class StoryBootstrapState(
    World world, ISceneService<StoryGameSceneComponentsProvider> sceneService, IPanelService panelService,
    IGlobalRuntimeService globalRuntimeService, ModeChange modeChange) : State
{
    public override async Task Enter()
    {
        await base.Enter();
        var token = CancellationTokenSource.Token;
        var story = sceneService.GameSceneComponentsProvider;
        var panel = await panelService.GetPanel<StoryPanel>(PanelName.Story);
        panel.ShowImmediately();
        panel.SkipButton.OnClicked += story.Stop;

        story.EnableScene();
        story.Animation.Play();
        await world.Waits.While(() => story.Animation.IsPlaying, token);

        panelService.DestroyPanel<StoryPanel>();
        story.Stop();
        globalRuntimeService.IsStoryWasShown = true;
        await modeChange.To(GameMode.Classic);
    }
}
