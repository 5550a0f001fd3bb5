namespace Zorvel.Progress.Models;

/// <summary>What the experience panel showed last; it never leaves the device.</summary>
public sealed class GameModel
{
    public int ProfileExpLevelShown;
    public int ProfileExpCurrentExp;
    public int ProfileExpGoalExp;
}
