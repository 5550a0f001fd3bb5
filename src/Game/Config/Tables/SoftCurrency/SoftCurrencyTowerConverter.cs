/*
 * Fills a SoftCurrencyTowerConfig from one balance sheet by field name and version.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the coins earned from enemy towers.</summary>
public sealed class SoftCurrencyTowerConverter(ISheetSource sheets) : TableConverter<SoftCurrencyTowerConfig>(sheets, "Soft currency tower config")
{
    private const string DEVELOPMENT_SHEET = "147040154";

    /// <summary>
    /// Listing TowerHealthForCoins has its cell parsed as JSON into the field's own type; nameof
    /// keeps the match when the field is renamed.
    /// </summary>
    protected override async Task<SoftCurrencyTowerConfig> Convert(int version) =>
        (await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET)).Parameters(new SoftCurrencyTowerConfig(), version, nameof(SoftCurrencyTowerConfig.TowerHealthForCoins));
}
