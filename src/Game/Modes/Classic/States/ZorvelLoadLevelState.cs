using Zorvel.Data;
using Zorvel.Framework.States;
using Zorvel.Services.Levels;

namespace Zorvel.Modes.Classic;

/// <summary>Builds the level, with its chests and its music.</summary>
public sealed class ZorvelLoadLevelState(IZorvelRuntimeService runtimeService, LevelBuilder builder, StageRewardsService stageRewardsService) : State
{
    public override Task Enter()
    {
        builder.Build(StateMachine.CancellationToken.Token);
        stageRewardsService.Initialize();
        TakeMusic(runtimeService.LevelConfig);
        StateMachine.EnterState<ZorvelPreLevelState>();
        return Task.CompletedTask;
    }

    private void TakeMusic(LevelConfig config)
    {
        runtimeService.AmbientMusic = config.AmbientMusic;
        runtimeService.ThemeMusic = config.ThemeMusic;
        runtimeService.AdditionalAmbient = config.AdditionalLevelCreaturesSound;
    }
}
