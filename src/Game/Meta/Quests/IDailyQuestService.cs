using Zorvel.Data;

namespace Zorvel.Meta.Quests;

/// <summary>The chain of quests that each day brings, to be done one after another.</summary>
public interface IDailyQuestService
{
    /// <summary>Raised with whether the day is over, and with what is left of it.</summary>
    event Action<bool, TimeSpan>? OnTimerUpdated;

    /// <summary>Of one day.</summary>
    int QuestsCount { get; }

    bool CanClaim { get; }

    /// <summary>Whether quests are shown and counted.</summary>
    bool IsQuestsAvailable { get; }

    /// <summary>Deals the quests of the day, unless the player has them already.</summary>
    void SetupQuests();

    /// <summary>Of the current quest. It grows with the coins that the level has brought; only its whole part counts.</summary>
    float GetQuestGoal();

    /// <summary>The last one once all are done; none on a day without quests.</summary>
    DailyQuestData? GetCurrentQuest();

    /// <summary>Ticks at once, and on until the end has come or it is cancelled.</summary>
    void RunUpdateTimer(CancellationTokenSource timer, DateTime endDate);
}
