namespace Zorvel.Config;

/// <summary>Every version of the level sequence, and one for testers.</summary>
public sealed class LevelSequenceList
{
    public List<LevelSequenceContainer> Data { get; init; } = [];
    public List<LevelSequenceContainer> Debug { get; init; } = [];
    public bool IsDebug { get; set; }

    /// <summary>The sequence of a version; an unknown version gives the first.</summary>
    public LevelSequence Current(int version) =>
        (IsDebug ? Debug[0] : Data.Find(container => container.Version == version) ?? Data[0]).LevelSequence;
}
