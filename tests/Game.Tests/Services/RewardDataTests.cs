/*
 * Pins how reward bundles are merged, written as JSON, and converted to and from the collectables
 * that a letter carries. The conversions are checked one way at a time because they do not mirror
 * each other: some kinds are renamed, clamped or left out on the way.
 */
using Newtonsoft.Json;
using Zorvel.Data;
using Zorvel.Progress.Server;

namespace Zorvel.Tests.Services;

public class RewardDataTests
{
    [Fact]
    public void The_left_bundle_takes_in_the_right_one_but_for_avatars_and_no_ads_time()
    {
        var left = Coins(1);
        var right = Coins(2);
        right.AvatarRewards.Add(new AvatarReward { AvatarId = "crown" });
        right.NoAdsTimeSpan = TimeSpan.FromDays(1);

        // Addition changes the left bundle in place and returns that same object, so a caller must
        // not expect it to stay as it was. With null on one side, the other bundle comes back
        // itself, not a copy.
        Assert.Same(left, left + right);
        Assert.Equal([1, 2], left.CurrencyRewards.Select(reward => reward.Count));
        Assert.Empty(left.AvatarRewards);
        Assert.Null(left.NoAdsTimeSpan);
        Assert.Same(right, null + right);
        Assert.Same(right, right + null);
    }

    [Fact]
    public void A_bundle_in_a_letter_survives_writing()
    {
        const string text =
            """{"AvatarRewards":[],"CurrencyRewards":[{"CurrencyType":2,"Count":7}],"PlayerStuffDatas":[""" +
            """{"stuffType":3,"levelNum":2,"isApplied":true,"rarityIndex":1}],"ItemDesignRewards":[{"StuffType":0,"Count":4}],""" +
            """ "WeaponLevelingDetailsRewards":[{"weaponType":9,"count":5}],"NoAdsTimeSpan":"1.02:00:00"}""";

        var rewards = JsonConvert.DeserializeObject<RewardData>(text)!;

        // Comparing whole strings fixes the order and casing of the fields and keeps enums as
        // numbers, so renaming or reordering a field breaks the test. Replace only removes the
        // layout space before WeaponLevelingDetailsRewards; no value holds a space.
        Assert.Equal(text.Replace(" ", ""), JsonConvert.SerializeObject(rewards));
        Assert.Equal(PlayerStuffType.BodyClothes, rewards.PlayerStuffDatas[0].stuffType);
    }

    [Fact]
    public void A_letter_shows_what_it_gave()
    {
        using var bench = new ServiceBench();
        CollectablesData[] letter =
        [
            new() { Type = CollectableType.HardCurrency, Count = 50 },
            new() { Type = CollectableType.Gears, Count = 1L << 31 },
            new() { Type = CollectableType.PlasmaGun, Count = 3 },
            new() { Type = CollectableType.NoAds, Count = 1 },
            new() { Type = CollectableType.FuelCurrency, Count = 9 },
            new() { Type = CollectableType.Booster, Count = 2 },
            new() { Type = (CollectableType)99, Count = 1 },
        ];

        // The gears count, 2147483648, is one more than an int can hold and is clamped to
        // int.MaxValue. No-ads time comes from the argument, and 48 hours equal 2 days. The
        // undefined kind 99 is skipped without an exception.
        var rewards = letter.ToRewardData(TimeSpan.FromHours(48));

        Assert.Equal(
            [(CurrencyType.HardCurrency, 50), (CurrencyType.Gears, int.MaxValue), (CurrencyType.Fuel, 9)],
            rewards.CurrencyRewards.Select(reward => (reward.CurrencyType, reward.Count)));
        Assert.Equal([(WeaponType.PlasmaGun, 3)], rewards.WeaponLevelingDetailsRewards.Select(reward => (reward.weaponType, reward.count)));
        Assert.Equal([(PlayerStuffType.Booster, 2)], rewards.ItemDesignRewards.Select(reward => (reward.StuffType, reward.Count)));
        Assert.Equal(TimeSpan.FromDays(2), rewards.NoAdsTimeSpan);
    }

    [Fact]
    public void A_letter_carries_only_what_has_a_kind_of_its_own()
    {
        using var bench = new ServiceBench();
        var rewards = Coins(50);
        rewards.CurrencyRewards.Add(new() { CurrencyType = CurrencyType.AdsTickets, Count = 2 });
        rewards.ItemDesignRewards.Add(new() { StuffType = PlayerStuffType.Random, Count = 3 });
        rewards.WeaponLevelingDetailsRewards.Add(new() { weaponType = WeaponType.Rocket, count = 4 });

        var letter = rewards.ToCollectableModel().CollectablesArray;

        // Coins have no collectable kind and drop out, while designs of the Random kind travel as
        // TopClothes. The order is currencies, designs, weapon details.
        Assert.Equal(
            [(CollectableType.AdsTickets, 2), (CollectableType.TopClothes, 3), (CollectableType.Rocket, 4)],
            letter.Select(collectable => (collectable.Type, collectable.Count)));
    }

    private static RewardData Coins(int count) =>
        new() { CurrencyRewards = [new() { CurrencyType = CurrencyType.Coins, Count = count }] };
}
