using Zorvel.Config;

namespace Zorvel.Services.Levels;

/// <summary>Gives the stage rewards that the configuration chooses.</summary>
public sealed class RewardSequenceService(
    RewardSequenceList sequences,
    IConfigService config,
    GeneralProgressService generalProgress)
{
    public RewardSequence Current() => sequences.Current(config.RewardSequenceType);

    /// <summary>The rewards of the level being played.</summary>
    public RewardStage GetRewardStage() => GetRewardStage(generalProgress.LevelIndex);

    public RewardStage GetRewardStage(int levelIndex) => Current().GetRewardStage(levelIndex);

    public RewardCustom? GetRewardCustom(int levelNumber) => Current().GetRewardCustom(levelNumber);
}
