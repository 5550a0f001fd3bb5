using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Services.Levels;

namespace Zorvel.Gameplay.Level;

/// <summary>Which level a mode goes on with.</summary>
public interface INextLevel
{
    /// <summary>With its stages in this attempt.</summary>
    (LevelConfig Config, LevelTimeline Timeline) ChooseLevel();
}

/// <summary>The classic level that the player has reached.</summary>
public sealed class NextLevel(
    LevelSequenceService levelSequenceService, GeneralProgressService generalProgressService, TriesCounterService triesCounterService) : INextLevel
{
    public (LevelConfig Config, LevelTimeline Timeline) ChooseLevel()
    {
        var config = levelSequenceService.Current().GetClassicLevel(generalProgressService.LevelGlobalIndex).LevelConfig;
        return (config, config.LevelTimeline.ForAttempt(triesCounterService.GetTryIndex));
    }
}
