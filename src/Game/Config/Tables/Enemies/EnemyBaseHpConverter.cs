/*
 * Fills a new EnemyBaseHpConfig from the parameters of one sheet, passing the version on to
 * Parameters; ConfigTable.All names the same sheet for this record.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the health of enemy towers.</summary>
public sealed class EnemyBaseHpConverter(ISheetSource sheets) : TableConverter<EnemyBaseHpConfig>(sheets, "Enemy base hp config")
{
    private const string DEVELOPMENT_SHEET = "1687281298";

    protected override async Task<EnemyBaseHpConfig> Convert(int version) =>
        (await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET)).Parameters(new EnemyBaseHpConfig(), version);
}
