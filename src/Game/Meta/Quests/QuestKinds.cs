using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Weapons;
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
    public static int ScoreOf(this IDailyQuestProgress progress, DailyQuestGoalType kind) => kind switch
    {
        AdsReward => progress.RewardsViewedCount,
        Enemy => progress.DestroyedMobsCount,
        SpawnPoint => progress.DestroyedSpawnPointsCount,
        Gold => progress.CollectedCoinsCount,
        Level => progress.LevelsWonCount,
        Energy => progress.CollectedEnergyCount,
        Grenade => progress.GrenadeBoosterUsedCount,
        CloseWeaponBooster => progress.CloseBoosterUsedCount,
        MediumWeaponBooster => progress.MediumWeaponBoosterUsedCount,
        FarWeaponBooster => progress.FarWeaponBoosterUsedCount,
        _ => 1,
    };

    public static void AddScore(this IDailyQuestProgress progress, DailyQuestGoalType kind, int value)
    {
        switch (kind)
        {
            case AdsReward: progress.RewardsViewedCount += value; break;
            case Enemy: progress.DestroyedMobsCount += value; break;
            case SpawnPoint: progress.DestroyedSpawnPointsCount += value; break;
            case Gold: progress.CollectedCoinsCount += value; break;
            case Level: progress.LevelsWonCount += value; break;
            case Energy: progress.CollectedEnergyCount += value; break;
            case Grenade: progress.GrenadeBoosterUsedCount += value; break;
            case CloseWeaponBooster: progress.CloseBoosterUsedCount += value; break;
            case MediumWeaponBooster: progress.MediumWeaponBoosterUsedCount += value; break;
            case FarWeaponBooster: progress.FarWeaponBoosterUsedCount += value; break;
        }
    }
}
