using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The levels of both modes in the order in which they are played.</summary>
public sealed class LevelSequence
{
    public required string Name { get; init; }

    /// <summary>The scene object that every level is built on.</summary>
    public required Template BaseLevel { get; init; }

    public LevelContainer[] LevelContainer { get; init; } = [];
    public LevelBossContainer[] LevelBossContainer { get; init; } = [];

    /// <summary>The same levels, each ending with a boss; made only if bosses are fought there.</summary>
    public Lazy<LevelSequence>? WithBosses { get; init; }

    public int LevelClassicCount => LevelContainer.Length;
    public int LevelBossCount => LevelBossContainer.Length;

    public LevelContainer GetClassicLevel(int index) =>
        LoopingSequence.At(LevelContainer, level => level.LevelType == LevelType.Default, index);

    public LevelBossContainer GetBossLevel(int index) =>
        LoopingSequence.At(LevelBossContainer, level => level.LevelType == LevelType.Default, index);
}

/// <summary>One classic level of a sequence.</summary>
public sealed record LevelContainer(LevelType LevelType, LevelConfig LevelConfig);

/// <summary>One boss level of a sequence.</summary>
public sealed record LevelBossContainer(LevelType LevelType, BossLevelConfig LevelConfig);

/// <summary>Whether a level comes back when the sequence starts over.</summary>
public enum LevelType
{
    Default = 0,
    Unique = 1,
}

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

/// <summary>A level sequence and the version by which the configuration chooses it.</summary>
public sealed record LevelSequenceContainer(int Version, LevelSequence LevelSequence);

/// <summary>Finds entries past the end of a finite sequence, which starts over without its unique entries.</summary>
internal static class LoopingSequence
{
    /// <summary>
    /// Every further pass has as many places as the first. Regular entries fill the places of the unique ones:
    /// odd passes end with the first of them once more, even passes begin with the last.
    /// </summary>
    public static T At<T>(IReadOnlyList<T> entries, Predicate<T> isRegular, int index)
    {
        if (index < entries.Count)
            return entries[index];

        var regular = entries.Where(entry => isRegular(entry)).ToList();
        if (regular.Count == 0)
            return entries[index % entries.Count];

        var (pass, place) = Math.DivRem(index, entries.Count);
        var unique = entries.Count - regular.Count;
        var shift = int.IsOddInteger(pass) ? 0 : regular.Count - unique % regular.Count;
        return regular[(place + shift) % regular.Count];
    }
}
