using Zorvel.Framework.Panels;
using Zorvel.Framework.States;
using Zorvel.Meta.Checkpoint;
using Zorvel.Meta.Quests;
using Zorvel.Offers.Bubbles;
using Zorvel.Services.Levels;
using Zorvel.Shop.Store;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Modes.Classic;

/// <summary>Prepares the classic mode.</summary>
public sealed class ZorvelBootstrapState(
    Container container, ModeOpening opening, ModePanels panels, IBubbleBoosterService bubbleBoosterService, TutorialService tutorialService,
    ICheckpointService checkpointService, LevelCompleteService levelCompleteService,
    StoreRestoreService storeRestoreService) : State
{
    public override async Task Enter()
    {
        storeRestoreService.RestoreUnfinishedPurchases();
        await opening.Open(PanelName.ZorvelGamePanel, OpenOwnPanels);
        StateMachine.EnterState<ZorvelChooseGameModeState>();
    }

    private async Task OpenOwnPanels()
    {
        tutorialService.Overlay = await opening.GetHidden<TutorialUIPanel>(PanelName.Tutorial);
        var home = panels.PreLevelPanel = await opening.GetHidden<ZorvelPreLevelPanel>(PanelName.Toolbar);
        home.Initialize();
        if (container.TryResolve<DailyQuestController>() is { } quests)
            await quests.Initialize(panels.GamePanel.DailyQuestParent, home);
        levelCompleteService.TellUntoldWin();
        await opening.GetHidden<ConversionPanel>(PanelName.ConversionPanel);
        await checkpointService.Initialize();
        bubbleBoosterService.Initialize();
    }
}
