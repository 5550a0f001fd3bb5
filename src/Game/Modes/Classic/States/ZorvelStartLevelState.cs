using Zorvel.DevTools;
using Zorvel.Framework.States;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Services.Analytics;

namespace Zorvel.Modes.Classic;

/// <summary>Lets the enemies come.</summary>
public sealed class ZorvelStartLevelState(
    IZorvelRuntimeService runtimeService, AnalyticsService analyticsService, RunningBattle battle, IClassicSummaryBuilder summary,
    EvoPackService evoPackService, LevelLoader loader) : State
{
    public override async Task Enter()
    {
        analyticsService.LevelStarted(runtimeService.RoadmapLevelConfig?.Name ?? "");
        summary.StartAttempt();
        evoPackService.AddAttempt();
        loader.LeaveNextWorld();
        await battle.Prepare();
        StateMachine.EnterState<ZorvelGameLoopState>();
    }
}
