namespace Zorvel.Meta.Profile;

/// <summary>One profile level, as a player of some level sees it.</summary>
/// <param name="CurrentExp">The player's, within his own level.</param>
public sealed record ExpScrollElementData(int Level, int GoalExp, int CurrentExp, int PlayersLevel, IReadOnlyList<RewardVisual> Rewards)
{
    public bool IsCurrent => Level == PlayersLevel;

    /// <summary>The current level counts too.</summary>
    public bool IsCompleted => Level <= PlayersLevel;
}
