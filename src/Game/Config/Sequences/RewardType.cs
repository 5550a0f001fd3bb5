namespace Zorvel.Config;

/// <summary>Whether a level's rewards come back when the sequence starts over.</summary>
public enum RewardType
{
    Default = 0,
    Unique = 1,
    Custom = 2,
}
