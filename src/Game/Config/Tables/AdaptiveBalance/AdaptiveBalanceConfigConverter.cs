/*
 * Assembles the adaptive difficulty from five parts, handing the same version to each: four come
 * from converters of their own, the parameters directly from a sheet.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads all settings of the adaptive difficulty.</summary>
public sealed class AdaptiveBalanceConfigConverter(ISheetSource sheets) : TableConverter<AdaptiveBalanceConfig>(sheets)
{
    private const string PARAMS_SHEET = "38084232";

    /// <summary>
    /// The parts are awaited one after another in this order; if one throws, no config is returned.
    /// </summary>
    protected override async Task<AdaptiveBalanceConfig> Convert(int version) => new()
    {
        BuildAdaptiveAtkConfig = await Part(new BuildAdaptiveAtkConfigConverter(Sheets), version),
        AdaptiveCorrectCoefConfig = await Part(new AdaptiveCorrectCoefConfigConverter(Sheets), version),
        StagesAdaptiveAtkConfig = await Part(new StagesAdaptiveAtkConfigConverter(Sheets), version),
        AdaptiveBalanceParamConfig = (await Read(SheetConst.GAME_ID, PARAMS_SHEET)).Parameters(new AdaptiveBalanceParamConfig(), version),
        AdaptiveBalancePurchaseCoefConfig = await Part(new AdaptiveBalancePurchaseCoefConfigConverter(Sheets), version),
    };
}
