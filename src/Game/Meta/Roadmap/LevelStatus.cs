namespace Zorvel.Meta.Roadmap;

/// <summary>How a level stands to the player.</summary>
public enum LevelStatus
{
    InProgress = 1,
    Completed = 2,
    Locked = 3,
}
