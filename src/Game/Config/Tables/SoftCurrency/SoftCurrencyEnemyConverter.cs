/*
 * Fills a SoftCurrencyEnemyConfig from one balance sheet by field name and version; a field that
 * no row names keeps its initial value and is reported.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the coins earned from enemies.</summary>
public sealed class SoftCurrencyEnemyConverter(ISheetSource sheets) : TableConverter<SoftCurrencyEnemyConfig>(sheets, "Soft currency enemy config")
{
    private const string DEVELOPMENT_SHEET = "1331373917";

    protected override async Task<SoftCurrencyEnemyConfig> Convert(int version) =>
        (await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET)).Parameters(new SoftCurrencyEnemyConfig(), version);
}
