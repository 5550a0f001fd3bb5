namespace Zorvel.Config;

/// <summary>Whether a level comes back when the sequence starts over.</summary>
public enum LevelType
{
    Default = 0,
    Unique = 1,
}
