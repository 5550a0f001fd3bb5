using Zorvel.Framework.States;
using Zorvel.Gameplay.Level;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Services.Analytics;
using Zorvel.Services.Balance;

namespace Zorvel.Modes.Classic;

/// <summary>Lets the enemies come.</summary>
public sealed class ZorvelStartLevelState(
    IZorvelRuntimeService runtimeService, AnalyticsService analyticsService, RunningBattle battle, IClassicSummaryBuilder summary,
    EvoPackService evoPackService, LevelLoader loader) : State
{
    public override async Task Enter()
    {
        analyticsService.LevelStarted();
        summary.StartAttempt();
        evoPackService.AddAttempt();
        loader.LeaveNextWorld(runtimeService.Level.LevelConfig.World);
        await battle.Prepare();
        StateMachine.EnterState<ZorvelGameLoopState>();
    }
}
