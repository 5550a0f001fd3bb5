namespace Zorvel.Config.Tables;

/// <summary>Reads the coins earned from bosses.</summary>
public sealed class SoftCurrencyBossConverter(ISheetSource sheets) : TableConverter<SoftCurrencyBossConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "1881630853";

    protected override async Task<SoftCurrencyBossConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = sheet.Parameters(new SoftCurrencyBossConfig(), version);
        Report("Soft currency boss config", version);
        return config;
    }
}
