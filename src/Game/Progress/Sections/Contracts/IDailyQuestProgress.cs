using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved daily quests. Every change through a property is saved.</summary>
public interface IDailyQuestProgress : IPersistent
{
    event Action? OnQuestsCleared;

    DailyQuestModel Model { get; }
    int LevelsWonCount { get; set; }
    int CoinsForMultiplier { get; set; }
    int CurrentQuestNumber { get; set; }
    int RewardsViewedCount { get; set; }
    int DestroyedMobsCount { get; set; }
    int CollectedCoinsCount { get; set; }
    int CollectedEnergyCount { get; set; }
    DateTime StartedQuestsDate { get; set; }
    int GrenadeBoosterUsedCount { get; set; }
    int DestroyedSpawnPointsCount { get; set; }
    int GlobalLevelCollectedCoinsCount { get; set; }
    List<DailyQuestData> ActiveQuests { get; set; }
    int CurrentQuestDay { get; set; }
    int CloseBoosterUsedCount { get; set; }
    int MediumWeaponBoosterUsedCount { get; set; }
    int FarWeaponBoosterUsedCount { get; set; }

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
