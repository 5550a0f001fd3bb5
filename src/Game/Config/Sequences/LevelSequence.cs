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
