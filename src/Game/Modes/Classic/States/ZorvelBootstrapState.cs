using Zorvel.Framework.Panels;
using Zorvel.Gameplay.Abilities.Bubbles;
using Zorvel.Meta.Checkpoint;
using Zorvel.Meta.Quests;
using Zorvel.Services.Levels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Modes.Classic;

/// <inheritdoc/>
public sealed class ZorvelBootstrapState(
    IBubbleBoosterService bubbleBoosterService, TutorialService tutorialService, ICheckpointService checkpointService,
    LevelCompleteService levelCompleteService)
    : ModeBootstrapState<ZorvelChooseGameModeState>(PanelName.ZorvelGamePanel)
{
    protected override async Task OpenOwnPanels()
    {
        tutorialService.Overlay = await GetHidden<TutorialUIPanel>(PanelName.Tutorial);
        var home = Panels.PreLevelPanel = await GetHidden<ZorvelPreLevelPanel>(PanelName.Toolbar);
        home.Initialize();
        await InitializeDailyQuests(home);
        levelCompleteService.TellUntoldWin();
        await GetHidden<ConversionPanel>(PanelName.ConversionPanel);
        await checkpointService.Initialize();
        bubbleBoosterService.Initialize();
    }

    private async Task InitializeDailyQuests(ZorvelPreLevelPanel home)
    {
        if (Container.TryResolve<DailyQuestController>() is { } quests)
            await quests.Initialize(Panels.GamePanel.DailyQuestParent, home);
    }
}
