namespace Zorvel.Meta.Quests;

/// <summary>For testers.</summary>
public sealed class DebugDailyQuest(DailyQuestService quests)
{
    public event Action<int>? OnScoreUpdated;

    /// <summary>Lets the panel offer the current quest's reward; nothing is counted.</summary>
    public void NextQuest()
    {
        if (quests.IsQuestsAvailable)
            OnScoreUpdated?.Invoke((int)quests.GetQuestGoal());
    }
}
