using Zorvel.Framework.States;
using Zorvel.Gameplay.Level;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Coins;
using Zorvel.Services.Currencies;
using Zorvel.Services.Levels;
using Zorvel.Ui.Rewards;

namespace Zorvel.Modes.Classic;

/// <summary>Closes a lost attempt, whose coins the player keeps. The enemies go on walking meanwhile.</summary>
public sealed class ZorvelDefeatState(
    World world, IZorvelRuntimeService runtimeService, AnalyticsService analyticsService, LevelProgressService levelProgressService,
    TriesCounterService triesCounterService, InLevelCoinsService inLevelCoinsService, GeneralCoinsService generalCoinsService,
    ZorvalDefeatService zorvalDefeatService, GeneralProgressService generalProgressService, ICoinsX2Screen coinsX2Screen)
    : State, IFixedUpdatableState
{
    private const string X2Placement = "ad_rewarded_coinsX2";

    /// <summary>Not in the first stage of all.</summary>
    private bool NeedToShowX2PopUp =>
        (generalProgressService.LevelShowNumber > 1 || levelProgressService.CurrentStageIndex > 0)
        && inLevelCoinsService.CoinsInCurrentAttempt > 0;

    public override async Task Enter()
    {
        analyticsService.LevelFailed(runtimeService.RoadmapLevelConfig?.Name ?? "");
        runtimeService.Tower.Mover.Stop();
        triesCounterService.AddTriesCount(levelProgressService.CurrentStageIndex);
        using var payout = new LostAttemptPayout(inLevelCoinsService, generalCoinsService);
        await ShowLostBattle();
        inLevelCoinsService.RefreshTotalAmount();
        zorvalDefeatService.ZorvalDefeatInvoke();
        generalProgressService.PlayerDeathCount++;
        runtimeService.CurrentEnemiesController.CanSpawnCurrencyAfterKill = false;
        if (NeedToShowX2PopUp && await coinsX2Screen.Show(X2Placement) is var extra and > 0)
            inLevelCoinsService.AddCoinsInCurrentAttempt(extra, isConversion: false);
        await runtimeService.FinalCurtain.ShowAsync();
        StateMachine.EnterState<ZorvelCleanupAndReloadState>();
    }

    public void FixedUpdate() => runtimeService.CurrentEnemiesController.Move();

    private async Task ShowLostBattle()
    {
        if (!runtimeService.SkipNextX2PopUpDelayTrigger)
            await world.Waits.Seconds(runtimeService.DelayBeforeShowX2PopUp);
        runtimeService.SkipNextX2PopUpDelayTrigger = false;
    }
}
