using Zorvel.Data;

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

/// <summary>The stage rewards of one level, found by its place in the sequence.</summary>
public sealed class RewardStage
{
    public int LevelNumber;
    public RewardType RewardType;
    public List<RewardStageData> Data = [];
}

/// <summary>The rewards of one stage.</summary>
public sealed class RewardStageData
{
    public int Stage;
    public List<RewardBase> Rewards = [];
}

/// <summary>Additional stage rewards of one level, found by its number.</summary>
public sealed class RewardCustom
{
    public int LevelNumber;
    public RewardType RewardType;
    public List<RewardCustomData> Data = [];
}

/// <summary>The additional rewards of one stage.</summary>
public sealed class RewardCustomData
{
    public int Stage;
    public List<RewardBase> Rewards = [];
}

/// <summary>Whether a level's rewards come back when the sequence starts over.</summary>
public enum RewardType
{
    Default = 0,
    Unique = 1,
    Custom = 2,
}

/// <summary>Every version of the reward sequence, and one for testers.</summary>
public sealed class RewardSequenceList
{
    public List<RewardSequenceContainer> Data { get; init; } = [];
    public List<RewardSequenceContainer> Debug { get; init; } = [];
    public bool IsDebug { get; set; }

    /// <summary>The sequence of a version; an unknown version gives the first.</summary>
    public RewardSequence Current(int version) =>
        (IsDebug ? Debug[0] : Data.Find(container => container.Version == version) ?? Data[0]).RewardSequence;
}

/// <summary>A reward sequence and the version by which the configuration chooses it.</summary>
public sealed record RewardSequenceContainer(int Version, RewardSequence RewardSequence);
