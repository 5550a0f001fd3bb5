namespace Zorvel.Config.Tables;

/// <summary>Reads which versions of the game must or may be updated.</summary>
public sealed class AppConverter(ISheetSource sheets) : TableConverter<AppConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "946224398";

    protected override async Task<AppConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = sheet.Parameters(new AppConfig(), version);
        Report("App config", version);
        return config;
    }
}
