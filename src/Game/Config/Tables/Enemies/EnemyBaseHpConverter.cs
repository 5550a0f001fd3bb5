namespace Zorvel.Config.Tables;

/// <summary>Reads the health of enemy towers.</summary>
public sealed class EnemyBaseHpConverter(ISheetSource sheets) : TableConverter<EnemyBaseHpConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "1687281298";

    protected override async Task<EnemyBaseHpConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = sheet.Parameters(new EnemyBaseHpConfig(), version);
        Report("Enemy base hp config", version);
        return config;
    }
}
