namespace Zorvel.Services;

/// <summary>The level counters.</summary>
public interface IGeneralProgressService
{
    /// <summary>The place of the level being played in the level sequence, which starts over past its end.</summary>
    int LevelIndex { get; }

    /// <summary>The number that players see.</summary>
    int LevelShowNumber { get; }
}
