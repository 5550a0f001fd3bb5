/*
 * Fills a new FuelConfig from the parameters of one features sheet, passing the version on to
 * Parameters; ConfigTable.All names the same sheet for this record.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads what starting a level costs in fuel.</summary>
public sealed class FuelConverter(ISheetSource sheets) : TableConverter<FuelConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET_GAME_PARAMS = "141913552";

    protected override async Task<FuelConfig> Convert(int version) =>
        (await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET_GAME_PARAMS)).Parameters(new FuelConfig(), version);
}
