using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Progress;
using static Zorvel.Data.DailyQuestGoalType;

namespace Zorvel.Meta.Quests;

/// <summary>Ties each kind of quest to its saved counter, and those of boosters to their weapons.</summary>
public static class QuestKinds
{
    public static bool IsWeaponBooster(this DailyQuestGoalType kind) => kind is CloseWeaponBooster or MediumWeaponBooster or FarWeaponBooster;

    /// <summary>The weapon of a kit whose booster counts for the kind.</summary>
    public static WeaponType? FirstWeaponOf(this DailyQuestGoalType kind, IReadOnlyList<WeaponType> kit)
    {
        for (var i = 0; i < kit.Count; i++)
        {
            if (kit[i].ToDistanceType().ToDailyQuestType() == kind)
                return kit[i];
        }
        return null;
    }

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
