using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads the currencies of every boss's reward.</summary>
public sealed class BossCurrencyRewardsConverter(ISheetSource sheets) : TableConverter<BossCurrencyRewardsConfig>(sheets, "Boss Currency Config")
{
    private const string FIRST_DEVELOPMENT_SHEET = "233748548";
    private const string SECOND_DEVELOPMENT_SHEET = "1252480531";
    private const string THIRD_DEVELOPMENT_SHEET = "865830641";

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

    protected override async Task<BossCurrencyRewardsConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.BOSS_ID, version switch
        {
            2 => SECOND_DEVELOPMENT_SHEET,
            3 => THIRD_DEVELOPMENT_SHEET,
            _ => FIRST_DEVELOPMENT_SHEET,
        });
        return new BossCurrencyRewardsConfig
        {
            Rewards = sheet.Read(row => new BossCurrencyRewards
            {
                BossIndex = row.Int("BOSS_INDEX"),
                Reward = [.. ReadRewards(row)],
            }),
        };
    }

    private static IEnumerable<RewardBase> ReadRewards(SheetRow row) =>
        Currencies
            .Select(entry => new CurrencyReward { CurrencyType = entry.Currency, Count = row.Int(entry.Column) })
            .Where(reward => reward.Count > 0);
}
