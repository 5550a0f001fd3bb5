/*
 * Fills a SoftCurrencyOtherConfig from one balance sheet by field name and version; rows after the
 * first one without a name are not read.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the remaining rules for coins.</summary>
public sealed class SoftCurrencyOtherConverter(ISheetSource sheets) : TableConverter<SoftCurrencyOtherConfig>(sheets, "Soft currency other config")
{
    private const string DEVELOPMENT_SHEET = "950568081";

    protected override async Task<SoftCurrencyOtherConfig> Convert(int version) =>
        (await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET)).Parameters(new SoftCurrencyOtherConfig(), version);
}
