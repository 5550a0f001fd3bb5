using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Meta.Quests;
using Zorvel.Offers;
using Zorvel.Services;
using Zorvel.Shop.Inventory;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Modes.Classic;

/// <summary>
/// The lessons of one visit to the home screen, one after the other. A step that is not due passes on; one that the player leaves
/// ends them until his next visit.
/// </summary>
public sealed class PreLevelTutorialHandler(
    TutorialService tutorials, ButtonStepTutorials buttons, ToolbarTutorials toolbar, BackpackTutorial backpack, DailyQuestTutorial dailyQuests,
    NarrativeTutorialPanelService narrator, GeneralProgressService generalProgress, IZorvelRuntimeService runtime, ModePanels panels,
    OfferPopups offerPopups)
{
    private ZorvelPreLevelPanel Home => panels.PreLevelPanel;

    private IEnumerable<BlockCustomizationPanel> BlockPanels =>
        runtime.Level.Tower.Blocks.List.Select(BlockCustomizationPanel.Of).OfType<BlockCustomizationPanel>();

    /// <param name="wasGivenReward">Whether a chest has just brought a piece of equipment.</param>
    /// <param name="token">Cancelled when the player leaves the home screen.</param>
    public async Task CheckNextBlockingTutorial(bool wasGivenReward, CancellationToken token)
    {
        // The last popup of the chain is still open.
        await offerPopups.UntilAllClosed(token);
        foreach (var step in Steps(wasGivenReward))
        {
            if (!await step() || token.IsCancellationRequested)
                return;
        }
    }

    private IEnumerable<Func<Task<bool>>> Steps(bool wasGivenReward)
    {
        yield return dailyQuests.TryStartTutorial;
        if (generalProgress.LevelShowNumber > 1)
        {
            yield return backpack.TryStartTutorial;
            yield return toolbar.TeachPortal;
            yield return toolbar.TeachSecondInventory;
            yield return toolbar.TeachEvents;
            yield return toolbar.TeachWeaponLeveling;
        }
        else if (wasGivenReward)
        {
            yield return toolbar.TeachFirstInventory;
            yield break;
        }
        else
        {
            yield return Welcome;
            yield return () => buttons.TeachAddBlock(OnBattlePage<AddBlockButton>());
            yield return () => buttons.TeachEnergy(OnBattlePage<UpgradeEnergySpeedButton>());
            yield return () => buttons.TeachBuyWeapon(BlockPanels.SelectMany(static panel => panel.BuyWeaponButtons));
            yield return () => buttons.TeachEvolution(BlockPanels.Select(static panel => panel.UpgradeWeaponButton));
        }
        Home.BlocksDragUI.Tutorial.AllowBlockingTutor = true;
    }

    private async Task<bool> Welcome()
    {
        if (tutorials.IsWelcomeTutorialPassed || generalProgress.MaxReachedLogicalStage > 0)
            return true;
        await narrator.ShowPanel(TutorialState.Welcome);
        await narrator.ShowPanel(TutorialState.Welcome2);
        tutorials.IsWelcomeTutorialPassed = true;
        await narrator.ShowPanel(TutorialState.Welcome3);
        return true;
    }

    private T OnBattlePage<T>() where T : class => Home.BattlePage.Node.GetInChildren<T>(includeInactive: true)!;
}
