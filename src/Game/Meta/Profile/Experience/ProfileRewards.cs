/*
 * Adds up the rewards for a run of levels in one RewardData. Of walks the levels, merges their
 * packs into one entry per kind through AddPack, and appends an avatar where AvatarOf finds one.
 * Amounts come from the config service and are rounded and capped in Raised. Design kinds are
 * drawn at random, so two calls for the same levels can give different results.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;

namespace Zorvel.Meta.Profile;

/// <summary>Puts together what profile levels pay: a pack for each, and an avatar for every tenth.</summary>
public sealed class ProfileRewards(ProfileConfigService config, PlayerService playerService)
{
    private const int LevelsPerAvatar = 10;

    private static readonly PlayerStuffType[] DesignKinds =
        [PlayerStuffType.Weapon, PlayerStuffType.Booster, PlayerStuffType.TopClothes, PlayerStuffType.BodyClothes];

    /// <summary>One that a slot can spend.</summary>
    public static PlayerStuffType DrawDesignKind() => DesignKinds[RandomExtensions.GetRandom(0, DesignKinds.Length - 1)];

    /// <summary>Each kind stands in it once.</summary>
    public RewardData Of(IEnumerable<int> levels)
    {
        var rewards = new RewardData();
        foreach (var level in levels)
        {
            foreach (var pack in config.GetPacks(level))
                AddPack(rewards, pack, level);
            if (AvatarOf(level) is { } avatar)
                rewards.AvatarRewards.Add(new() { AvatarId = avatar.Id, avatarImage = avatar.Sprite });
        }
        return rewards;
    }

    private void AddPack(RewardData rewards, ProfileRewardsCycleData pack, int level)
    {
        // The kind is drawn anew for each pack, so several levels may fill several design entries
        // or add to the same one.
        if (pack.ContainsDraft)
            AddDesigns(rewards.ItemDesignRewards, DrawDesignKind(), level);
        if (pack.ContainsDust)
            AddCurrency(rewards.CurrencyRewards, CurrencyType.Dust, level);
        if (pack.ContainsGems)
            AddCurrency(rewards.CurrencyRewards, CurrencyType.HardCurrency, level);
        if (pack.ContainsKeys)
            AddCurrency(rewards.CurrencyRewards, CurrencyType.BossKey, level);
    }

    private void AddDesigns(List<ItemDesignReward> designs, PlayerStuffType kind, int level)
    {
        // A new entry goes into the list before it has a count; it is the same object, so the sum
        // set below shows there too.
        if (designs.Find(known => known.StuffType == kind) is not { } reward)
            designs.Add(reward = new() { StuffType = kind });
        reward.Count = Raised(reward.Count, CurrencyType.GunDetails, level);
    }

    private void AddCurrency(List<CurrencyReward> currencies, CurrencyType kind, int level)
    {
        if (currencies.Find(known => known.CurrencyType == kind) is not { } reward)
            currencies.Add(reward = new() { CurrencyType = kind });
        reward.Count = Raised(reward.Count, kind, level);
    }

    /// <summary>
    /// Each level's amount is rounded before it is added, halves to the even number: 2.5 twice
    /// gives 2 + 2 = 4, not 5. The sum is made in double, so that a huge amount stops at the
    /// largest int instead of wrapping round.
    /// </summary>
    private int Raised(int count, CurrencyType kind, int level) =>
        int.CreateSaturating(count + (double)MathF.Round(config.GetRewardAmount(kind, level), MidpointRounding.ToEven));

    /// <summary>
    /// Avatars follow those open from the start: with 6 of these, level 10 gives index 6 + 1 - 1 =
    /// 6 and level 20 index 7. Past the end of the list the result is null, and the level pays no
    /// avatar.
    /// </summary>
    private AvatarData? AvatarOf(int level) => level % LevelsPerAvatar == 0
        ? playerService.GetAvatarConfig().Avatars.ElementAtOrDefault(playerService.GetInitialOpenedAvatarsCount() + level / LevelsPerAvatar - 1)
        : null;
}
