using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Progress;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Draws weapon details by lot. A kind that came out becomes less likely, the others more.</summary>
public sealed class WeaponDetailsGiveOutService(IWeaponProgress weaponProgress, IWeaponLevelKitService weaponKits)
{
    /// <summary>Single details; at least half of them are for weapons that the player knows.</summary>
    public List<WeaponLevelingDetailsReward> GetWeaponDetailRewardRange(Vector2Int range)
    {
        var count = RandomExtensions.GetRandom(range.X, range.Y);
        var known = (count + 1) / 2;
        List<WeaponLevelingDetailsReward> rolled =
        [
            .. Enumerable.Range(0, Math.Max(count, 0))
                .Select(index => Roll(index < known ? weaponKits.AllOpenedWeaponTypes : WeaponTypes.All))
                .Select(type => new WeaponLevelingDetailsReward { weaponType = type, count = 1 }),
        ];
        weaponProgress.SaveData(true);
        return rolled;
    }

    public WeaponType RollDetailType(IReadOnlyList<WeaponType> listOfTypes)
    {
        var rolled = Roll(listOfTypes);
        weaponProgress.SaveData(true);
        return rolled;
    }

    private WeaponType Roll(IReadOnlyList<WeaponType> listOfTypes)
    {
        var weights = weaponProgress.GetWeaponDetailWeights();
        var rolled = Roll(weights.FindAll(weight => listOfTypes.Contains(weight.WeaponType)));
        if (rolled != null)
        {
            foreach (var weight in weights)
                weight.Weight += weight == rolled ? -1 : 1f / (weights.Count - 1);
        }
        return rolled?.WeaponType ?? WeaponType.None;
    }

    /// <summary>Rounding may leave the draw above the running sum; then it is the last one.</summary>
    private static WeaponDetailWeight? Roll(List<WeaponDetailWeight> candidates)
    {
        var draw = RandomExtensions.GetRandom(0, candidates.Sum(candidate => candidate.Weight));
        var reached = 0f;
        return candidates.Find(candidate => draw <= (reached += candidate.Weight)) ?? candidates.LastOrDefault();
    }
}
