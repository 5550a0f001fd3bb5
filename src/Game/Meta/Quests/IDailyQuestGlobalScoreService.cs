using Zorvel.Data;

namespace Zorvel.Meta.Quests;

/// <summary>Counts for the current quest; by itself it counts the videos, wherever they are watched.</summary>
public interface IDailyQuestGlobalScoreService
{
    /// <summary>Raised with the new score.</summary>
    event Action<int>? OnScoreUpdated;

    /// <summary>Only if the current quest is of that kind: nothing is kept for a later one.</summary>
    void Count(DailyQuestGoalType kind, int amount = 1);

    /// <summary>The coins of a level make the goals of its later quests grow.</summary>
    void CountLevelCoins(int amount);
}
