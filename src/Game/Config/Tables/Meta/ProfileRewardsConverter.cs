/*
 * Reads the base value and coefficient of each profile reward and reports rewards that have no
 * row. RewardWords both translates the REWARD column and lists the currencies that must appear.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads how large the rewards for profile levels are.</summary>
public sealed class ProfileRewardsConverter(ISheetSource sheets) : TableConverter<ProfileRewardsConfig>(sheets, "Profile Base Reward config")
{
    private const string DEVELOPMENT_SHEET = "1982863984";

    /// <summary>
    /// The sheet's words differ from the enum's names, as DRAFT does from GunDetails, and reports
    /// use the sheet's word. A new entry also makes a row for it required.
    /// </summary>
    private static readonly Dictionary<string, CurrencyType> RewardWords = new()
    {
        ["DUST"] = CurrencyType.Dust,
        ["DRAFT"] = CurrencyType.GunDetails,
        ["KEY"] = CurrencyType.BossKey,
        ["GEM"] = CurrencyType.HardCurrency,
    };

    protected override async Task<ProfileRewardsConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET);
        var config = new ProfileRewardsConfig
        {
            Data = sheet.Read(row => new ProfileRewardsData
            {
                Coef = row.Float("COEF"),
                CurrencyType = row.Word("REWARD", RewardWords, CurrencyType.Dust),
                BaseValue = row.Int("BASE_VALUE"),
            }),
        };
        // With rows for DUST, DRAFT and KEY only, this reports "GEM has no row" at the sheet's
        // last line, since a missing row has no line to point to.
        foreach (var (word, _) in RewardWords.Where(reward => !config.Data.Exists(row => row.CurrencyType == reward.Value)))
            sheet.Flaws.Tolerable(sheet.LastLine, 1, $"{word} has no row");
        return config;
    }
}
