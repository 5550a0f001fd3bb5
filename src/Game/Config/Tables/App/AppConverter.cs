namespace Zorvel.Config.Tables;

/// <summary>Reads which versions of the game must or may be updated.</summary>
public sealed class AppConverter(ISheetSource sheets) : TableConverter<AppConfig>(sheets, "App config")
{
    private const string DEVELOPMENT_SHEET = "946224398";

    protected override async Task<AppConfig> Convert(int version) =>
        (await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET)).Parameters(new AppConfig(), version);
}
