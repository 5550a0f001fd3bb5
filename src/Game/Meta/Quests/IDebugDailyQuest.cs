namespace Zorvel.Meta.Quests;

/// <summary>For testers.</summary>
public interface IDebugDailyQuest
{
    event Action<int>? OnScoreUpdated;

    /// <summary>Lets the panel offer the current quest's reward; nothing is counted.</summary>
    void NextQuest();
}
