using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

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
