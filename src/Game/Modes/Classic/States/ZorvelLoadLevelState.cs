using Zorvel.Framework.States;
using Zorvel.Gameplay.Rewards;

namespace Zorvel.Modes.Classic;

/// <summary>Builds the level with its chests.</summary>
public sealed class ZorvelLoadLevelState(LevelBuilder builder, StageRewardsService stageRewardsService) : State
{
    public override Task Enter()
    {
        builder.Build(StateMachine.CancellationToken.Token);
        stageRewardsService.Initialize();
        StateMachine.EnterState<ZorvelPreLevelState>();
        return Task.CompletedTask;
    }
}
