/*
 * Guards the JSON form of the config records by reading text, writing it back and comparing the
 * two strings. Because whole strings are compared, member order, letter case and number format all
 * count. Rewards share one base class and carry no type field, so their concrete class has to come
 * from the member names.
 */
using Newtonsoft.Json;
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Tests.Config;

public class ConfigJsonTests
{
    /// <summary>
    /// Taken by reflection, so a new class-typed property of IConfigService is tested without an
    /// edit here; GameConfig is added by hand.
    /// </summary>
    public static TheoryData<Type> Records =>
    [
        .. typeof(IConfigService).GetProperties().Select(property => property.PropertyType).Where(type => type.IsClass),
        typeof(GameConfig),
    ];

    /// <summary>
    /// Reading "{}" leaves just what the record sets up itself, so a list or nested record without
    /// an initial value shows up as null. The search covers the whole text, member names included.
    /// </summary>
    [Theory]
    [MemberData(nameof(Records))]
    public void Every_record_starts_complete_and_survives_writing(Type record)
    {
        var empty = JsonConvert.SerializeObject(JsonConvert.DeserializeObject("{}", record));
        Assert.DoesNotContain("null", empty);

        Assert.Equal(empty, JsonConvert.SerializeObject(JsonConvert.DeserializeObject(empty, record)));
    }

    [Theory]
    [InlineData("""{"lvl":3,"lgd":{"adv":5,"bgd":{"buffType":"health","adv":0.5},"oev":1},"prices":[{"currencyType":"HardCurrency","price":20}],"desc":"d","loc":"l"}""")]
    [InlineData("""{"lvl":0,"lgd":{"adv":0,"bgd":{"buffType":"none","adv":0.0},"oev":0},"prices":[],"desc":"","loc":""}""")]
    public void Weapon_levels_keep_their_short_names_and_words(string text)
    {
        var level = JsonConvert.DeserializeObject<WeaponLevelingData>(text)!;

        Assert.Equal(text, JsonConvert.SerializeObject(level));
        Assert.Equal(level.level == 3 ? BuffType.health : BuffType.none, level.levelGainData.buffGainData.buffType);
    }

    /// <summary>
    /// Six entries must give six different classes. "Count" and "count" both occur and must be
    /// written back in the case of their own class.
    /// </summary>
    [Fact]
    public void Boss_rewards_of_mixed_kinds_survive_writing()
    {
        const string text =
            """[{"StuffRewards":[{"stuffType":2,"rarityIndex":4}]},{"StuffType":1,"Count":2},{"ItemsRange":{"x":1,"y":3}},""" +
            """{"CurrencyType":6,"Count":50},{"weaponType":2,"count":5},{"weaponLevelingDetailsRange":{"x":2,"y":9}}]""";

        var rewards = JsonConvert.DeserializeObject<BossRewardEntry>($$"""{"BossIndex":1,"Reward":{{text}}}""")!.Reward;

        Assert.Equal(text, JsonConvert.SerializeObject(rewards));
        Assert.Equal(6, rewards.DistinctBy(reward => reward.GetType()).Count());
    }

    /// <summary>
    /// A leading count is skipped in the search for the telling member, and its case does not
    /// matter. The telling member's case does: "currencyType" is rejected by name.
    /// </summary>
    [Fact]
    public void The_first_member_beside_the_count_tells_the_reward()
    {
        var coins = Assert.IsType<CurrencyReward>(JsonConvert.DeserializeObject<RewardBase>("""{"count":3,"CurrencyType":1}"""));
        Assert.Equal((CurrencyType.Coins, 3), (coins.CurrencyType, coins.Count));

        var error = Assert.Throws<NotSupportedException>(
            () => JsonConvert.DeserializeObject<RewardBase>("""{"currencyType":1,"Count":3}"""));
        Assert.Equal("currencyType is not supported", error.Message);
    }
}
