namespace Zorvel.Config.Tables;

/// <summary>Reads the coins earned from enemies.</summary>
public sealed class SoftCurrencyEnemyConverter(ISheetSource sheets) : TableConverter<SoftCurrencyEnemyConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "1331373917";

    protected override async Task<SoftCurrencyEnemyConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = sheet.Parameters(new SoftCurrencyEnemyConfig(), version);
        Report("Soft currency enemy config", version);
        return config;
    }
}
