using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using static Zorvel.Data.DailyQuestGoalType;

namespace Zorvel.Meta.Quests;

/// <summary>Ties the kinds of quest that ask for a booster to its weapons.</summary>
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

    public static DailyQuestGoalType ToDailyQuestType(this WeaponDistanceType weaponDistanceType) => weaponDistanceType switch
    {
        WeaponDistanceType.close => CloseWeaponBooster,
        WeaponDistanceType.medium => MediumWeaponBooster,
        WeaponDistanceType.far => FarWeaponBooster,
        _ => throw new ArgumentOutOfRangeException(nameof(weaponDistanceType), weaponDistanceType, null),
    };
}
