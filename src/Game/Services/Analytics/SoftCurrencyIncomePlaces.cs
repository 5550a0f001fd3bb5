/*
 * Fixed texts that name coin sources; SoftIncome adds "_boss" to its place in boss mode, giving
 * for example "ads_reward_boss".
 */
namespace Zorvel.Services.Analytics;

/// <summary>Where coins come from.</summary>
public static class SoftCurrencyIncomePlaces
{
    public const string LevelReward = "after_level_reward";
    public const string SomeReward = "some_reward";
    public const string SellBlock = "sell_block";
    public const string AdsReward = "ads_reward";
}
