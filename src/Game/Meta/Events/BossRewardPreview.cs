/*
 * Boils a mixed reward list down to four counts for display. Of runs over the list once per count,
 * and each helper picks out the reward types it knows.
 */
using Zorvel.Data;

namespace Zorvel.Meta.Events;

/// <summary>The least that a boss leaves behind.</summary>
/// <param name="Chips">Details of weapons.</param>
/// <param name="Stuff">Pieces of equipment.</param>
public readonly record struct BossRewardPreview(int Chips, int Dust, int Gears, int Stuff)
{
    public static BossRewardPreview Of(IReadOnlyList<RewardBase> rewards) =>
        new(rewards.Sum(ChipsIn), Amount(rewards, CurrencyType.Dust), Amount(rewards, CurrencyType.Gears), rewards.Sum(StuffIn));

    /// <summary>
    /// Several rewards of one currency add up, so 30 and 20 Dust show as 50; none gives 0.
    /// </summary>
    private static int Amount(IEnumerable<RewardBase> rewards, CurrencyType currency) =>
        rewards.OfType<CurrencyReward>().Where(reward => reward.CurrencyType == currency).Sum(static reward => reward.Count);

    /// <summary>
    /// A reward type without an arm counts as 0, so a new kind of chip reward needs its own arm to
    /// show up.
    /// </summary>
    private static int ChipsIn(RewardBase reward) => reward switch
    {
        WeaponLevelingDetailsReward details => details.count,
        WeaponLevelingDetailsRewardRandom random => random.weaponLevelingDetailsRange.X,
        _ => 0,
    };

    private static int StuffIn(RewardBase reward) => reward switch
    {
        ItemReward items => items.StuffRewards.Count,
        ItemRewardRandomRange random => random.ItemsRange.X,
        ItemRewardWithCount counted => counted.StuffRewards.Sum(static item => item.Count.X),
        _ => 0,
    };
}
