using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Modes;
using Zorvel.Services;

namespace Zorvel.Gameplay.Level;

/// <summary>Builds the classic level that the player has reached.</summary>
public sealed class LevelFactory(
    IZorvelMainRuntimeService runtimeService, GeneralProgressService generalProgressService, TriesCounterService triesCounterService)
    : BaseLevelFactory
{
    protected override void Choose(LevelSequence sequence)
    {
        var config = runtimeService.LevelConfig = (ZorvelLevelConfig)sequence.GetClassicLevel(generalProgressService.LevelGlobalIndex).LevelConfig;
        runtimeService.LevelTimeline = config.LevelTimeline.ForAttempt(triesCounterService.GetTryIndex);
    }
}
