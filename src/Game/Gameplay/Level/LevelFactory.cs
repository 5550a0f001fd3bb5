using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Services.Levels;

namespace Zorvel.Gameplay.Level;

/// <summary>Builds the classic level that the player has reached.</summary>
public sealed class LevelFactory(
    LevelSequenceService levelSequenceService, GeneralProgressService generalProgressService, TriesCounterService triesCounterService)
    : BaseLevelFactory
{
    public override (LevelConfig Config, LevelTimeline Timeline) ChooseLevel()
    {
        var config = levelSequenceService.Current().GetClassicLevel(generalProgressService.LevelGlobalIndex).LevelConfig;
        return (config, config.LevelTimeline.ForAttempt(triesCounterService.GetTryIndex));
    }
}
