namespace Zorvel.Modes.Loading;

/// <summary>How far the assets of a level are.</summary>
public enum LevelLoadStatus
{
    NotStartedLoad = 0,
    Loading = 1,
    Loaded = 2,
}
