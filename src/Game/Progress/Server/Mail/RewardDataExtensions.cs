using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>Carries rewards into letters and out of them.</summary>
public static partial class RewardDataExtensions
{
    /// <summary>What a letter from the server gave, to be shown. What cannot be shown is logged and left out.</summary>
    public static RewardData ToRewardData(this CollectablesData[] data, TimeSpan noAdsTime)
    {
        var rewards = new RewardData();
        foreach (var collectable in data)
        {
            var count = collectable.Count.ConvertLongToInt();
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

    private static IEnumerable<CollectablesData> ToCollectables(CurrencyReward reward)
    {
        if (reward.CurrencyType.ToCollectableType() is { } type)
            yield return Collectable(type, reward.Count);
        else
            Log.Rewards.Error($"A letter cannot carry {reward.CurrencyType}");
    }

    private static CollectablesData Collectable(CollectableType type, int count) => new() { Type = type, Count = count };
}
