namespace Zorvel.Services;

/// <summary>The level counters.</summary>
public interface IGeneralProgressService
{
    /// <summary>The place in the level sequence of the level being played.</summary>
    int LevelIndex { get; }
}
