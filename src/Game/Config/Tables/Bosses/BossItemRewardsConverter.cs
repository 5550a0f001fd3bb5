/*
 * Turns one row of the boss item sheet into rewards. The base class picks the sheet by version,
 * reads BOSS_INDEX and collects what ReadRewards yields into the boss's reward list.
 * BossRewardsConfigConverter later joins those lists to its own bosses by position.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads the equipment of every boss's reward.</summary>
public sealed class BossItemRewardsConverter(ISheetSource sheets)
    : BossRewardsConverter(sheets, "Boss Item Config", new("677561113", "172217209", "948478623"))
{
    /// <summary>
    /// Pairs a column header with the equipment type its numbers stand for; the order here is also
    /// the order of the rewards in the list.
    /// </summary>
    private static readonly (string Column, PlayerStuffType Stuff)[] Kinds =
    [
        ("TOP", PlayerStuffType.TopClothes),
        ("WEAPON", PlayerStuffType.Weapon),
        ("BODY", PlayerStuffType.BodyClothes),
        ("BOOSTER", PlayerStuffType.Booster),
    ];

    protected override IEnumerable<RewardBase> ReadRewards(SheetRow row)
    {
        foreach (var (column, stuff) in Kinds)
        {
            // A dash or an empty cell gives null and so no reward. A cell of [1, 2] under TOP
            // gives one ItemReward holding two TopClothes entries, with rarity indexes 1 and 2.
            if (row.Numbers(column) is { } rarities)
                yield return new ItemReward { StuffRewards = [.. rarities.Select(rarity => Item(stuff, rarity))] };
        }

        // The first two numbers become the range, so [1, 3] gives (1, 3). A list of fewer than two
        // numbers is reported by Range and yields no reward.
        if (row.Range("RANDOM") is { } range)
            yield return new ItemRewardRandomRange { ItemsRange = range };
    }

    private static StuffEditorData Item(PlayerStuffType stuff, int rarity) => new() { stuffType = stuff, rarityIndex = rarity };
}
