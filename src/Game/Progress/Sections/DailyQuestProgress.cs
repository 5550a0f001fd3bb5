using Zorvel.Data;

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
    public DateTime StartedQuestsDate = World.CurrentOrNone?.Clock.Today ?? default;
    public int GrenadeBoosterUsedCount;
    public int FarWeaponBoosterUsedCount;
    public int DestroyedSpawnPointsCount;
    public int MediumWeaponBoosterUsedCount;
    public List<DailyQuestData> ActiveQuests = [];
    public int GlobalLevelCollectedCoinsCount;
}

public sealed class DailyQuestProgress() : ProgressSection<DailyQuestModel>(ProgressType.DailyQuest), IDailyQuestProgress
{
    public int CoinsForMultiplier
    {
        get => Model.CoinsForMultiplier;
        set => Save(ref Model.CoinsForMultiplier, value);
    }

    public int CurrentQuestNumber
    {
        get => Model.CurrentQuestNumber;
        set => Save(ref Model.CurrentQuestNumber, value);
    }

    public DateTime StartedQuestsDate
    {
        get => Model.StartedQuestsDate;
        set => Save(ref Model.StartedQuestsDate, value);
    }

    public int GlobalLevelCollectedCoinsCount
    {
        get => Model.GlobalLevelCollectedCoinsCount;
        set => Save(ref Model.GlobalLevelCollectedCoinsCount, value);
    }

    public List<DailyQuestData> ActiveQuests
    {
        get => Model.ActiveQuests;
        set => Save(ref Model.ActiveQuests, value);
    }

    public int CurrentQuestDay
    {
        get => Model.CurrentQuestDay;
        set => Save(ref Model.CurrentQuestDay, value);
    }

    public bool CanSpawnQuests() => Model.QuestSpawnedRuntime;

    public bool IsFirstTimeOpened() => Model.IsFirstTimeOpened;

    public bool IsQuestsAvailable() => Model.IsQuestAvailable;

    public void SetCanSpawnQuests(bool value) => Save(ref Model.QuestSpawnedRuntime, value);

    public void SetFirstTimeOpened(bool value) => Save(ref Model.IsFirstTimeOpened, value);

    public void SetQuestsAvailable(bool value) => Save(ref Model.IsQuestAvailable, value);

    public void ClearQuestsProgress(bool clearAdsParam)
    {
        if (clearAdsParam)
            Model.RewardsViewedCount = Model.DestroyedSpawnPointsCount = 0;
        Model.LevelsWonCount = Model.DestroyedMobsCount = Model.CollectedCoinsCount = Model.CollectedEnergyCount = 0;
        Model.GrenadeBoosterUsedCount = Model.CloseBoosterUsedCount = Model.MediumWeaponBoosterUsedCount = Model.FarWeaponBoosterUsedCount = 0;
        Save();
    }

    public void ClearAllProgress() => StartDay(1);

    public void SetNextDay() => StartDay(CurrentQuestDay + 1);

    private void StartDay(int day)
    {
        (Model.CurrentQuestDay, Model.CurrentQuestNumber, Model.IsFirstTimeOpened, Model.ActiveQuests) = (day, 0, false, []);
        ClearQuestsProgress(clearAdsParam: true);
    }
}
