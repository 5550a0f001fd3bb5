namespace Zorvel.Config;

/// <summary>A level sequence and the version by which the configuration chooses it.</summary>
public sealed record LevelSequenceContainer(int Version, LevelSequence LevelSequence);
