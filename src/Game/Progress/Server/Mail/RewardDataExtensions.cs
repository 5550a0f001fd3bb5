/*
 * Translates between the collectables of a letter and the game's RewardData, and logs sums of
 * rewards. ToRewardData tries each entry as a currency, a design, a weapon and then NoAds, and the
 * first match takes it. ToCollectableModel goes the other way and lists currencies first, then
 * designs, then weapons. Both rely on the conversions between CollectableType and the game's own
 * enums, where null means that there is no counterpart.
 */
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>Carries rewards into letters and out of them.</summary>
public static class RewardDataExtensions
{
    /// <summary>What a letter from the server gave, to be shown. What cannot be shown is logged and left out.</summary>
    public static RewardData ToRewardData(this CollectablesData[] data, TimeSpan noAdsTime)
    {
        var rewards = new RewardData();
        // An empty array gives rewards with nothing added, not null.
        foreach (var collectable in data)
        {
            // A letter counts in long and the rewards in int, so the number is converted once here
            // for the branches that use it.
            var count = collectable.Count.ConvertLongToInt();
            // A null from one conversion passes the entry on to the next, so it ends up in one
            // place at most. NoAds ignores the count and assigns the given time, so two such
            // entries still give that time once.
            if (collectable.Type.AsCurrency() is { } currency)
                rewards.CurrencyRewards.Add(new CurrencyReward { CurrencyType = currency, Count = count });
            else if (collectable.Type.AsDesign() is { } stuff)
                rewards.ItemDesignRewards.Add(new ItemDesignReward { StuffType = stuff, Count = count });
            else if (collectable.Type.AsWeapon() is { } weapon)
                rewards.WeaponLevelingDetailsRewards.Add(new WeaponLevelingDetailsReward { weaponType = weapon, count = count });
            else if (collectable.Type == CollectableType.NoAds)
                rewards.NoAdsTimeSpan = noAdsTime;
            else
                Log.Rewards.Error($"Unknown collectable type: {collectable.Type}");
        }
        return rewards;
    }

    /// <summary>The same rewards as a letter carries them. What has no place in a letter is logged and left out.</summary>
    public static CollectablesModel ToCollectableModel(this RewardData rewardData) => new()
    {
        CollectablesArray =
        [
            .. rewardData.CurrencyRewards.SelectMany(ToCollectables),
            .. rewardData.ItemDesignRewards.Select(reward => Collectable(reward.StuffType.ToCollectableType(), reward.Count)),
            .. rewardData.WeaponLevelingDetailsRewards.Select(reward => Collectable(reward.weaponType.ToCollectableType(), reward.count)),
        ],
    };

    /// <summary>Writes the sums of what several levels gave, counted from 0, to the log of a development build.</summary>
    public static void LogRewards(this RewardData rewardData, int startIndex, int endIndex)
    {
        if (!BuildEnvironmentConfig.Instance.IsDevelopment)
            return;
        // The indices count from 0 and the text from 1, so 4 and 6 read "From 5 to 7". Player
        // stuff has its entries counted instead of a count field added up.
        Log.Rewards.Info(
            $"From {startIndex + 1} to {endIndex + 1}\n"
            + Section("Design", Sums<PlayerStuffType>(type => rewardData.ItemDesignRewards.Where(r => r.StuffType == type).Sum(r => r.Count)))
            + Section("Weapon", Sums<WeaponType>(type => rewardData.WeaponLevelingDetailsRewards.Where(r => r.weaponType == type).Sum(r => r.count)))
            + Section("Currency", Sums<CurrencyType>(type => rewardData.CurrencyRewards.Where(r => r.CurrencyType == type).Sum(r => r.Count)))
            + Section("Player stuff", rewardData.PlayerStuffDatas
                .GroupBy(stuff => (stuff.stuffType, stuff.rarityIndex))
                .Select(group => $"Type: {group.Key.stuffType}, Rarity: {group.Key.rarityIndex}, Sum: {group.Count()}")));
    }

    /// <summary>
    /// Yields one entry or none, which SelectMany flattens into the array. As an iterator it runs
    /// only when enumerated; the collection expression does that at once, so the error is logged
    /// while the model is being built.
    /// </summary>
    private static IEnumerable<CollectablesData> ToCollectables(CurrencyReward reward)
    {
        if (reward.CurrencyType.ToCollectableType() is { } type)
            yield return Collectable(type, reward.Count);
        else
            Log.Rewards.Error($"A letter cannot carry {reward.CurrencyType}");
    }

    /// <summary>
    /// The int count widens to long here, so nothing is lost on the way into a letter.
    /// </summary>
    private static CollectablesData Collectable(CollectableType type, int count) => new() { Type = type, Count = count };

    private static string Section(string heading, IEnumerable<string> lines) =>
        $"\n{heading} rewards =>\n{string.Join("\n", lines)}\n";

    /// <summary>
    /// Walks the values of the enum and skips those whose sum is not above zero, so a type that was
    /// not rewarded gets no line. The sum is worked out again for the text, so sumOf must give the
    /// same answer twice.
    /// </summary>
    private static IEnumerable<string> Sums<T>(Func<T, int> sumOf) where T : struct, Enum =>
        Enum.GetValues<T>().Where(type => sumOf(type) > 0).Select(type => $"Type: {type}, Sum: {sumOf(type)}");
}
