/*
 * Fills a new AdaptiveBalanceParamConfig from a single parameter sheet, the same one that
 * AdaptiveBalanceConfigConverter reads for its parameter part.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the constants of the adaptive difficulty.</summary>
public sealed class AdaptiveBalanceParamConverter(ISheetSource sheets) : TableConverter<AdaptiveBalanceParamConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "38084232";

    protected override async Task<AdaptiveBalanceParamConfig> Convert(int version) =>
        (await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET)).Parameters(new AdaptiveBalanceParamConfig(), version);
}
