/*
 * Fills a SoftCurrencyBossConfig from one sheet of the balance document, matching PARAM_NAME to
 * its public fields and taking the version's value column.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the coins earned from bosses.</summary>
public sealed class SoftCurrencyBossConverter(ISheetSource sheets) : TableConverter<SoftCurrencyBossConfig>(sheets, "Soft currency boss config")
{
    private const string DEVELOPMENT_SHEET = "1881630853";

    protected override async Task<SoftCurrencyBossConfig> Convert(int version) =>
        (await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET)).Parameters(new SoftCurrencyBossConfig(), version);
}
