/*
 * Checks how rewards are prepared for display: currencies are merged, equipment is sorted and cut
 * to a limit, and time without ads becomes a short text. It works on plain data and needs no
 * world.
 */
using Zorvel.Data;
using Zorvel.Ui.Rewards;

namespace Zorvel.Tests.Ui;

public sealed class RewardGroupsTests
{
    [Fact]
    public void A_currency_is_shown_once_and_never_as_nothing()
    {
        var groups = new RewardGroups(new RewardData { CurrencyRewards = [Coins(50), Gears(0), Coins(70)] }, 20);

        // 50 and 70 merge into one entry of 120, while the Gears with a count of 0 get none.
        Assert.Equal([(CurrencyType.Coins, 120)], groups.Currencies);
    }

    /// <summary>
    /// Other rewards take their places first: with 3 of them 20 - 3 = 17 pieces are shown and 13
    /// hidden. 21 others already exceed the limit, so the shown count stops at 0.
    /// </summary>
    [Theory]
    [InlineData(30, 3, 20, 17, 13)]
    [InlineData(4, 21, 20, 0, 4)]
    [InlineData(2, 0, 20, 2, 0)]
    public void Equipment_gives_way_when_there_is_too_much(int equipment, int others, int most, int shown, int hidden)
    {
        // Each currency gets a kind of its own, because equal kinds would merge into one place.
        var rewards = new RewardData
        {
            PlayerStuffDatas = [.. Enumerable.Range(0, equipment).Select(static _ => new PlayerStuffData())],
            CurrencyRewards = [.. Enumerable.Range(0, others).Select(static kind => new CurrencyReward { CurrencyType = (CurrencyType)(100 + kind), Count = 1 })],
        };

        var groups = new RewardGroups(rewards, most);

        Assert.Equal((shown, hidden), (groups.Equipment.Count, groups.HiddenEquipment));
    }

    [Fact]
    public void The_rarest_equipment_comes_first()
    {
        var groups = new RewardGroups(new RewardData { PlayerStuffDatas = [Piece(0), Piece(2), Piece(1)] }, 20);

        Assert.Equal([2, 1, 0], groups.Equipment.Select(static item => item.rarityIndex));
    }

    /// <summary>
    /// Hours are cut, not rounded, so 5.98 gives 5. A zero hour part is dropped after whole days
    /// but kept when it stands alone.
    /// </summary>
    [Theory]
    [InlineData(36, "1d 12h")]
    [InlineData(48, "2d")]
    [InlineData(5.98, "5h")]
    [InlineData(0.5, "0h")]
    public void Time_without_ads_is_told_in_days_and_hours(double hours, string text) =>
        Assert.Equal(text, GameRewardsFactory.GetNoAdsTimer(TimeSpan.FromHours(hours)));

    private static CurrencyReward Coins(int count) => new() { CurrencyType = CurrencyType.Coins, Count = count };

    private static CurrencyReward Gears(int count) => new() { CurrencyType = CurrencyType.Gears, Count = count };

    private static PlayerStuffData Piece(int rarity) => new() { rarityIndex = rarity };
}
