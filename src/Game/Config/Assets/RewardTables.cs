/*
 * Builds the rewards of the level stages and of the starter pack from two tables. Both go through
 * ReadRewards, which turns the cells of one row into a list of currencies and random ranges.
 * ReadStages puts the gift of the row behind that list, while the starter pack does not look at
 * gifts.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads the chests of the levels and the starter pack.</summary>
internal static class RewardTables
{
    /// <summary>
    /// The order here is the order in which the currency rewards of a row are listed.
    /// </summary>
    private static readonly (string Column, CurrencyType Currency)[] Currencies =
    [
        ("DUST", CurrencyType.Dust),
        ("GEMS", CurrencyType.HardCurrency),
        ("GEARS", CurrencyType.Gears),
        ("KEYS", CurrencyType.BossKey),
    ];

    /// <summary>
    /// ONCE counts only in the first row of a level. Levels and stages keep the order of the table,
    /// and rows with the same STAGE are not merged.
    /// </summary>
    public static RewardSequence ReadStages(ITableFiles files) => new()
    {
        Name = "Levels",
        StageRewards =
        [
            .. files.Open("levels/rewards.csv").Rows.GroupBy(row => row.Int("LEVEL")).Select(level => new RewardStage
            {
                LevelNumber = level.Key,
                RewardType = level.First().Bool("ONCE") ? RewardType.Unique : RewardType.Default,
                Data = [.. level.Select(row => new RewardStageData { Stage = row.Int("STAGE"), Rewards = [.. ReadRewards(row), .. ReadGift(row)] })],
            }),
        ],
    };

    /// <summary>
    /// Rows are strung together, not added up: two rows of 50 DUST give two rewards of 50.
    /// </summary>
    public static StarterPackConfig ReadStarterPack(ITableFiles files) =>
        new([.. files.Open("player/starter-pack.csv").Rows.SelectMany(ReadRewards)]);

    /// <summary>A piece that is sure to beat the one that the hero starts with, and a design for its slot.</summary>
    private static IEnumerable<RewardBase> ReadGift(SheetRow row)
    {
        if (row.Text("GIFT") == "")
            yield break;
        var kind = row.Member<PlayerStuffType>("GIFT");
        yield return new ItemReward { StuffRewards = [new() { stuffType = kind, rarityIndex = 1 }] };
        yield return new ItemDesignReward { StuffType = kind, Count = 1 };
    }

    private static List<RewardBase> ReadRewards(SheetRow row)
    {
        // Counts of 0 or less are dropped: DUST 50, GEMS 0, GEARS 2 and KEYS 0 leave two rewards.
        var rewards = Currencies
            .Select(entry => new CurrencyReward { CurrencyType = entry.Currency, Count = row.Int(entry.Column) })
            .Where(reward => reward.Count > 0)
            .ToList<RewardBase>();
        if (row.Range("ITEMS") is { } items)
            rewards.Add(new ItemRewardRandomRange { ItemsRange = items });
        if (row.Range("DESIGNS") is { } designs)
            rewards.Add(new ItemDesignRewardRandomRange { ItemDesignsRange = designs });
        if (row.Range("WEAPON_DETAILS") is { } details)
            rewards.Add(new WeaponLevelingDetailsRewardRandom { weaponLevelingDetailsRange = details });
        return rewards;
    }
}
