namespace Zorvel.Config;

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
