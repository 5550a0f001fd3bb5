using Newtonsoft.Json;
using Zorvel.Services;
using Zorvel.Services.Rewards;
using Zorvel.Shop;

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

        Assert.Equal(text.Replace(" ", ""), JsonConvert.SerializeObject(rewards));
        Assert.Equal(PlayerStuffType.BodyClothes, rewards.PlayerStuffDatas[0].stuffType);
    }

    private static RewardData Coins(int count) =>
        new() { CurrencyRewards = [new() { CurrencyType = CurrencyType.Coins, Count = count }] };
}
