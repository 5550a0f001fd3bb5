using Newtonsoft.Json;
using Zorvel.Data;
using static Zorvel.Data.DailyQuestGoalType;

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
    [JsonConverter(typeof(DayConverter))] public DateTime StartedQuestsDate = World.CurrentOrNone?.Clock.Today ?? default;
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
        foreach (var kind in Enum.GetValues<DailyQuestGoalType>())
        {
            if (clearAdsParam || !kind.OutlastsLevel())
                this.AddScore(kind, -this.ScoreOf(kind));
        }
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

/// <summary>Ties each kind of quest to its saved counter.</summary>
public static class QuestCounters
{
    /// <summary>Whether a won level leaves the score as it is.</summary>
    public static bool OutlastsLevel(this DailyQuestGoalType kind) => kind is AdsReward or SpawnPoint;

    /// <summary>A kind without a counter has always scored once.</summary>
    public static int ScoreOf(this IDailyQuestProgress progress, DailyQuestGoalType kind)
    {
        var none = 1;
        return CounterOf(progress.Model, kind, ref none);
    }

    /// <summary>The caller saves.</summary>
    public static void AddScore(this IDailyQuestProgress progress, DailyQuestGoalType kind, int value)
    {
        var none = 0;
        CounterOf(progress.Model, kind, ref none) += value;
    }

    private static ref int CounterOf(DailyQuestModel model, DailyQuestGoalType kind, ref int none)
    {
        switch (kind)
        {
            case AdsReward: return ref model.RewardsViewedCount;
            case Enemy: return ref model.DestroyedMobsCount;
            case SpawnPoint: return ref model.DestroyedSpawnPointsCount;
            case Gold: return ref model.CollectedCoinsCount;
            case Level: return ref model.LevelsWonCount;
            case Energy: return ref model.CollectedEnergyCount;
            case Grenade: return ref model.GrenadeBoosterUsedCount;
            case CloseWeaponBooster: return ref model.CloseBoosterUsedCount;
            case MediumWeaponBooster: return ref model.MediumWeaponBoosterUsedCount;
            case FarWeaponBooster: return ref model.FarWeaponBoosterUsedCount;
            default: return ref none;
        }
    }
}
