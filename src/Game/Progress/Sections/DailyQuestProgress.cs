using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

public sealed class DailyQuestProgress() : ProgressSection<DailyQuestModel>(ProgressType.DailyQuest), IDailyQuestProgress
{
    public event Action? OnQuestsCleared;

    public int LevelsWonCount
    {
        get => Model.LevelsWonCount;
        set => Save(ref Model.LevelsWonCount, value);
    }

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

    public int RewardsViewedCount
    {
        get => Model.RewardsViewedCount;
        set => Save(ref Model.RewardsViewedCount, value);
    }

    public int DestroyedMobsCount
    {
        get => Model.DestroyedMobsCount;
        set => Save(ref Model.DestroyedMobsCount, value);
    }

    public int CollectedCoinsCount
    {
        get => Model.CollectedCoinsCount;
        set => Save(ref Model.CollectedCoinsCount, value);
    }

    public int CollectedEnergyCount
    {
        get => Model.CollectedEnergyCount;
        set => Save(ref Model.CollectedEnergyCount, value);
    }

    public DateTime StartedQuestsDate
    {
        get => Model.StartedQuestsDate;
        set => Save(ref Model.StartedQuestsDate, value);
    }

    public int GrenadeBoosterUsedCount
    {
        get => Model.GrenadeBoosterUsedCount;
        set => Save(ref Model.GrenadeBoosterUsedCount, value);
    }

    public int DestroyedSpawnPointsCount
    {
        get => Model.DestroyedSpawnPointsCount;
        set => Save(ref Model.DestroyedSpawnPointsCount, value);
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

    public int CloseBoosterUsedCount
    {
        get => Model.CloseBoosterUsedCount;
        set => Save(ref Model.CloseBoosterUsedCount, value);
    }

    public int MediumWeaponBoosterUsedCount
    {
        get => Model.MediumWeaponBoosterUsedCount;
        set => Save(ref Model.MediumWeaponBoosterUsedCount, value);
    }

    public int FarWeaponBoosterUsedCount
    {
        get => Model.FarWeaponBoosterUsedCount;
        set => Save(ref Model.FarWeaponBoosterUsedCount, value);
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
        {
            RewardsViewedCount = 0;
            DestroyedSpawnPointsCount = 0;
        }
        LevelsWonCount = 0;
        DestroyedMobsCount = 0;
        CollectedCoinsCount = 0;
        CollectedEnergyCount = 0;
        GrenadeBoosterUsedCount = 0;
        CloseBoosterUsedCount = 0;
        MediumWeaponBoosterUsedCount = 0;
        FarWeaponBoosterUsedCount = 0;
        OnQuestsCleared?.Invoke();
    }

    public void ClearAllProgress() => StartDay(1);

    public void SetNextDay() => StartDay(CurrentQuestDay + 1);

    private void StartDay(int day)
    {
        CurrentQuestDay = day;
        CurrentQuestNumber = 0;
        ClearQuestsProgress(true);
        SetFirstTimeOpened(false);
        ActiveQuests = [];
    }
}
