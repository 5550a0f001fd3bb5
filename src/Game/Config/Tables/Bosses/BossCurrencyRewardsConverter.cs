/*
 * Turns the currency columns of a boss row into rewards, one column per currency, for the base
 * class that is given the sheets.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads the currencies of every boss's reward.</summary>
public sealed class BossCurrencyRewardsConverter(ISheetSource sheets)
    : BossRewardsConverter(sheets, "Boss Currency Config", new("233748548", "1252480531", "865830641"))
{
    /// <summary>
    /// The order here is the order of the rewards within a row.
    /// </summary>
    private static readonly (string Column, CurrencyType Currency)[] Currencies =
    [
        ("EVO", CurrencyType.Evolution),
        ("KEY", CurrencyType.BossKey),
        ("DUST", CurrencyType.Dust),
        ("COINS", CurrencyType.Coins),
        ("GEARS", CurrencyType.Gears),
        ("ENERGY", CurrencyType.Energy),
        ("HARD_CURRENCY", CurrencyType.HardCurrency),
        ("PLAYER_STUFF", CurrencyType.PlayerStuff),
        ("GUN_DETAILS", CurrencyType.GunDetails),
        ("FUEL", CurrencyType.Fuel),
    ];

    /// <summary>
    /// Zero and negative counts give no reward: EVO 3, KEY 0 and DUST 50, with the rest 0, yield
    /// Evolution 3 and Dust 50.
    /// </summary>
    protected override IEnumerable<RewardBase> ReadRewards(SheetRow row) =>
        Currencies
            .Select(entry => new CurrencyReward { CurrencyType = entry.Currency, Count = row.Int(entry.Column) })
            .Where(reward => reward.Count > 0);
}
