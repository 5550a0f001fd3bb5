namespace Zorvel.Config;

/// <summary>The stage rewards of all levels in the order in which they are played.</summary>
public sealed class RewardSequence
{
    public required string Name { get; init; }

    public List<RewardStage> StageRewards { get; set; } = [];
    public List<RewardCustom> CustomRewards { get; set; } = [];

    public RewardStage GetRewardStage(int levelIndex) =>
        LoopingSequence.At(StageRewards, stage => stage.RewardType == RewardType.Default, levelIndex);

    public RewardCustom? GetRewardCustom(int levelNumber) =>
        CustomRewards.Find(custom => custom.LevelNumber == levelNumber);
}
