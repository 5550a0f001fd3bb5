/*
 * Readies the curtain, brings the level index in line with the shown level number, then hands over
 * to the story or the load state. The index is settled before the handover, so the next state
 * starts from the corrected value.
 */
using Zorvel.Config;
using Zorvel.Framework.Panels;
using Zorvel.Framework.States;
using Zorvel.Services;
using Zorvel.Ui.Panels;

namespace Zorvel.Application;

/// <summary>Makes the curtain, mends what an older save may hold, and chooses the first mode.</summary>
public sealed class WarmupState(
    IPanelService panelService,
    IConfigService configService,
    IGlobalRuntimeService globalRuntimeService,
    GeneralProgressService generalProgressService) : State
{
    public override async Task Enter()
    {
        var curtain = await panelService.GetPanel<FinalCurtainUI>(PanelName.FinalCurtain);
        curtain.HideImmediately();
        SyncLevel();
        if (globalRuntimeService.IsStoryWasShown || !configService.StoryEnabled)
            StateMachine.EnterState<LoadZorvelState>();
        else
            StateMachine.EnterState<LoadStoryState>();
    }

    private void SyncLevel()
    {
        var number = generalProgressService.LevelShowNumber;
        // The shown number should be one ahead of the global index: with 5 and 3 the gap is 2, so
        // the index becomes 4.
        if (number < 1 || number - generalProgressService.LevelGlobalIndex != 1)
            generalProgressService.LevelIndex = number - 1;
    }
}
