/*
 * Makes one purchase entry per sheet row; AdaptiveBalanceConfigConverter includes the result as
 * one of its parts.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads how purchases change the difficulty.</summary>
public sealed class AdaptiveBalancePurchaseCoefConfigConverter(ISheetSource sheets)
    : TableConverter<AdaptiveBalancePurchaseCoefConfig>(sheets, "Adaptive Balance Purchase Coef Config config")
{
    private const string DEVELOPMENT_SHEET = "2534217";

    /// <summary>
    /// Cost is shared by all versions, while the other two columns are chosen by suffix: version 2
    /// reads "Cost", "Coef_2" and "LevelsCount_2".
    /// </summary>
    protected override async Task<AdaptiveBalancePurchaseCoefConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        return new AdaptiveBalancePurchaseCoefConfig
        {
            AdaptiveBalancePurchaseCoefData = sheet.Read(row => new AdaptiveBalancePurchaseCoefData
            {
                Cost = row.Float("Cost"),
                Coef = row.Float($"Coef_{version}"),
                LevelsCount = row.Int($"LevelsCount_{version}"),
            }),
        };
    }
}
