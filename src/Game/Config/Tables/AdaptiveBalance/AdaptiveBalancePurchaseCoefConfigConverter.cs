namespace Zorvel.Config.Tables;

/// <summary>Reads how purchases change the difficulty.</summary>
public sealed class AdaptiveBalancePurchaseCoefConfigConverter(ISheetSource sheets) : TableConverter<AdaptiveBalancePurchaseCoefConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "2534217";

    protected override async Task<AdaptiveBalancePurchaseCoefConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = new AdaptiveBalancePurchaseCoefConfig
        {
            AdaptiveBalancePurchaseCoefData = sheet.Read(row => new AdaptiveBalancePurchaseCoefData
            {
                Cost = row.Float("Cost"),
                Coef = row.Float($"Coef_{version}"),
                LevelsCount = row.Int($"LevelsCount_{version}"),
            }),
        };
        Report("Adaptive Balance Purchase Coef Config config", version);
        return config;
    }
}
