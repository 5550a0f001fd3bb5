namespace Zorvel.Meta.Quests;

/// <inheritdoc/>
public sealed class DebugDailyQuest(IDailyQuestService quests) : IDebugDailyQuest
{
    public event Action<int>? OnScoreUpdated;

    public void NextQuest()
    {
        if (quests.IsQuestsAvailable)
            OnScoreUpdated?.Invoke((int)quests.GetQuestGoal());
    }
}
