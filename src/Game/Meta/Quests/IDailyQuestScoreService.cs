using Zorvel.Data;

namespace Zorvel.Meta.Quests;

/// <summary>Counts what the player does in the classic mode for the current quest.</summary>
public interface IDailyQuestScoreService
{
    /// <summary>Raised with the new score.</summary>
    event Action<int>? OnScoreUpdated;

    int GetCurrentScore(DailyQuestGoalType dailyQuestGoalType);

    /// <summary>Adds to a counter, whatever the current quest is, and tells nobody.</summary>
    void UpdateQuestScore(DailyQuestGoalType dailyQuestGoalType, int value);
}
