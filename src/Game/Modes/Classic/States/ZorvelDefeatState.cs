using Zorvel.Framework.States;
using Zorvel.Gameplay.Level;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Balance;
using Zorvel.Services.Levels;

namespace Zorvel.Modes.Classic;

/// <summary>Counts a lost attempt and closes it. The enemies go on walking meanwhile.</summary>
public sealed class ZorvelDefeatState(
    IZorvelRuntimeService runtimeService, LostAttempt attempt, AnalyticsService analyticsService, LevelProgressService levelProgressService,
    TriesCounterService triesCounterService, ZorvalDefeatService zorvalDefeatService, GeneralProgressService generalProgressService,
    IClassicSummaryBuilder summary)
    : State, IFixedUpdatableState
{
    private const string X2Placement = "ad_rewarded_coinsX2";

    private bool IsFirstStageOfAll => generalProgressService.LevelShowNumber <= 1 && levelProgressService.CurrentStageIndex == 0;

    public override async Task Enter()
    {
        analyticsService.LevelFailed();
        summary.OnLevelFailed();
        triesCounterService.AddTriesCount(levelProgressService.CurrentStageIndex);
        await attempt.Close(IsFirstStageOfAll ? null : X2Placement, CountDeath);
        StateMachine.EnterState<ZorvelCleanupAndReloadState>();
    }

    public void FixedUpdate() => runtimeService.CurrentEnemiesController.Move();

    private void CountDeath()
    {
        zorvalDefeatService.ZorvalDefeatInvoke();
        generalProgressService.PlayerDeathCount++;
    }
}
