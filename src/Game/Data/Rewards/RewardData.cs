using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>A bundle of rewards with nothing left to chance, ready to be shown and granted.</summary>
public sealed class RewardData
{
    public List<AvatarReward> AvatarRewards = [];
    public List<CurrencyReward> CurrencyRewards = [];
    public List<PlayerStuffData> PlayerStuffDatas = [];
    public List<ItemDesignReward> ItemDesignRewards = [];
    public List<WeaponLevelingDetailsReward> WeaponLevelingDetailsRewards = [];
    public TimeSpan? NoAdsTimeSpan;

    [JsonIgnore]
    public bool IsEmpty => NoAdsTimeSpan == null && CurrencyRewards.TrueForAll(static reward => reward.Count == 0)
        && AvatarRewards.Count + PlayerStuffDatas.Count + ItemDesignRewards.Count + WeaponLevelingDetailsRewards.Count == 0;

    public IReadOnlyList<(CurrencyType Kind, int Count)> SumCurrencies() =>
        Sum(CurrencyRewards.Where(static reward => reward.Count != 0), static reward => reward.CurrencyType, static reward => reward.Count);

    public IReadOnlyList<(PlayerStuffType Kind, int Count)> SumDesigns() =>
        Sum(ItemDesignRewards, static reward => reward.StuffType, static reward => reward.Count);

    public IReadOnlyList<(WeaponType Kind, int Count)> SumWeaponDetails() =>
        Sum(WeaponLevelingDetailsRewards, static reward => reward.weaponType, static reward => reward.count);

    /// <summary>Moves the right bundle into the left one and returns it; avatars and no-ads time stay behind.</summary>
    [return: NotNullIfNotNull(nameof(left)), NotNullIfNotNull(nameof(right))]
    public static RewardData? operator +(RewardData? left, RewardData? right)
    {
        if (left is null || right is null)
            return left ?? right;

        left.CurrencyRewards.AddRange(right.CurrencyRewards);
        left.PlayerStuffDatas.AddRange(right.PlayerStuffDatas);
        left.ItemDesignRewards.AddRange(right.ItemDesignRewards);
        left.WeaponLevelingDetailsRewards.AddRange(right.WeaponLevelingDetailsRewards);
        return left;
    }

    /// <summary>One for each kind, in the order in which they first come.</summary>
    private static IReadOnlyList<(TKind Kind, int Count)> Sum<TReward, TKind>(IEnumerable<TReward> rewards, Func<TReward, TKind> kind, Func<TReward, int> count) =>
        [.. rewards.GroupBy(kind).Select(group => (group.Key, group.Sum(count)))];
}

/// <summary>Whether one stage reward of the current level is open and taken.</summary>
public sealed class StageRewardData
{
    public int Stage;
    public bool CanClaim;
    public bool IsClaimed;
}
