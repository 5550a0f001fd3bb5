/*
 * Stores the day's quests beside the counters for them, as fields that keep their initial values
 * where a stored text has none.
 */
using Zorvel.Data;

namespace Zorvel.Progress.Models;

/// <summary>The quests of the day and what was counted for them.</summary>
public sealed class DailyQuestModel : IModelProgress
{
    public bool IsMigration;
    public int LevelsWonCount;
    public int CurrentQuestDay = 1;
    public bool IsQuestAvailable;
    public bool IsFirstTimeOpened;
    public int CurrentQuestNumber;
    public int RewardsViewedCount;
    public int CoinsForMultiplier;
    public int DestroyedMobsCount;
    public bool QuestSpawnedRuntime;
    public int CollectedCoinsCount;
    public int CollectedEnergyCount;
    public int CloseBoosterUsedCount;
    /// <summary>
    /// Worked out anew for each model: the clock's day if there is a world, otherwise the earliest
    /// DateTime. StoredMoments leaves a value of tomorrow alone but sets a later one back to today.
    /// </summary>
    public DateTime StartedQuestsDate = World.CurrentOrNone?.Clock.Today ?? default;
    public int GrenadeBoosterUsedCount;
    public int FarWeaponBoosterUsedCount;
    public int DestroyedSpawnPointsCount;
    public int MediumWeaponBoosterUsedCount;
    public List<DailyQuestData> ActiveQuests = [];
    public int GlobalLevelCollectedCoinsCount;
}
