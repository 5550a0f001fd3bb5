namespace Zorvel.Config.Tables;

/// <summary>Reads all settings of the adaptive difficulty.</summary>
public sealed class AdaptiveBalanceConfigConverter(ISheetSource sheets) : TableConverter<AdaptiveBalanceConfig>(sheets)
{
    protected override async Task<AdaptiveBalanceConfig> Convert(int version) => new()
    {
        BuildAdaptiveAtkConfig = await Part(new BuildAdaptiveAtkConfigConverter(Sheets), version),
        AdaptiveCorrectCoefConfig = await Part(new AdaptiveCorrectCoefConfigConverter(Sheets), version),
        StagesAdaptiveAtkConfig = await Part(new StagesAdaptiveAtkConfigConverter(Sheets), version),
        AdaptiveBalanceParamConfig = await Part(new AdaptiveBalanceParamConverter(Sheets), version),
        AdaptiveBalancePurchaseCoefConfig = await Part(new AdaptiveBalancePurchaseCoefConfigConverter(Sheets), version),
    };
}
