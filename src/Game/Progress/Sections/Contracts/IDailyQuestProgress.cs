using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved daily quests. Every change through a property is saved.</summary>
public interface IDailyQuestProgress : IPersistent
{
    DailyQuestModel Model { get; }
    int CoinsForMultiplier { get; set; }
    int CurrentQuestNumber { get; set; }
    DateTime StartedQuestsDate { get; set; }
    int GlobalLevelCollectedCoinsCount { get; set; }
    List<DailyQuestData> ActiveQuests { get; set; }
    int CurrentQuestDay { get; set; }
    bool CanSpawnQuests();
    bool IsFirstTimeOpened();
    bool IsQuestsAvailable();
    void SetCanSpawnQuests(bool value);
    void SetFirstTimeOpened(bool value);
    void SetQuestsAvailable(bool value);

    /// <summary>Forgets what was counted; watched ads and destroyed spawn points only when asked to.</summary>
    void ClearQuestsProgress(bool clearAdsParam);

    void ClearAllProgress();
    void SetNextDay();
}
