using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Rewards;
using Zorvel.Meta.Profile;
using Zorvel.Meta.Roadmap;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Balance;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Services.Levels;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Modes.Classic;

/// <summary>Rewards the player for a won level and leads him to the next.</summary>
public sealed class ZorvelTotalWinState(
    Container container, IPanelService panelService, ModePanels panels, AnalyticsService analyticsService, GeneralProgressService generalProgressService,
    EvoPackService evoPackService, GeneralCoinsService generalCoinsService, StageRewardsService stageRewardsService, ZorvelTotalWinService totalWinService,
    TutorialService tutorialService, LevelWonService levelWonService, LevelCompleteService levelCompleteService, ICloudSaveService cloudSaveService,
    IClassicSummaryBuilder summary, LevelCleaner cleaner, ResourceSpawnService resourceSpawnService, ProfileService profileService, VictoryCheer victoryCheer) : State
{
    private const float SecondsBeforeChest = 2;

    public override async Task Enter()
    {
        var number = generalProgressService.LevelShowNumber;
        analyticsService.LevelCompleted();
        summary.OnLevelComplete();
        evoPackService.ResolveForceShowOnNextLevel();
        evoPackService.ResetBeforeNextLevel();
        cleaner.NeedUnloadLevel = true;
        var (wallet, energyCost) = (generalCoinsService.Amount, resourceSpawnService.MoneySpendForUpgrade);
        var reward = TakeReward(number);
        totalWinService.ResetProgress();
        totalWinService.SaveProgress();
        levelCompleteService.RememberWin();
        totalWinService.StopGameLogic();
        panels.CoinsFlightPanel.Hide();
        victoryCheer.Show(SecondsBeforeChest).Forget();
        await levelWonService.EndLevelChestFlow(reward, SecondsBeforeChest);
        panels.GamePanel.TopUIVisible(true);
        await levelWonService.ConversionFlow(wallet, energyCost, showNarrativeTutor: number == 1 && !tutorialService.IsBackpackTutorialCompleted);
        await ShowStepOnRoadmap();
        levelCompleteService.OnLevelCompletedInvoke();
        await panels.FinalCurtain.ShowAsync();
        panels.PreLevelPanel.FinishRoadmapFlow();
        panelService.DestroyPanel<RoadmapPageWindow>();
        cloudSaveService.SaveProgress().Forget();
        StateMachine.EnterState<ZorvelCleanupAndReloadState>();
    }

    private async Task ShowStepOnRoadmap()
    {
        var roadmap = await panelService.GetPanel<RoadmapPageWindow>(PanelName.RoadMap, container);
        roadmap.Show();
        await roadmap.ShowRoadmapFlow();
    }

    private RewardData? TakeReward(int levelNumber)
    {
        var reward = stageRewardsService.GetTotalRewards(levelNumber);
        var experience = profileService.GetExpForPlace(PlaceType.Level);
        if (experience > 0)
            (reward ??= new()).CurrencyRewards.Add(new() { CurrencyType = CurrencyType.Exp, Count = experience });
        return reward;
    }
}
