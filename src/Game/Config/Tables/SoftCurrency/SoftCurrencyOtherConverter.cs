namespace Zorvel.Config.Tables;

/// <summary>Reads the remaining rules for coins.</summary>
public sealed class SoftCurrencyOtherConverter(ISheetSource sheets) : TableConverter<SoftCurrencyOtherConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "950568081";

    protected override async Task<SoftCurrencyOtherConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = sheet.Parameters(new SoftCurrencyOtherConfig(), version);
        Report("Soft currency other config", version);
        return config;
    }
}
