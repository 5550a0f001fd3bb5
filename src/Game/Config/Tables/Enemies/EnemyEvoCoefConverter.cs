/*
 * Fills a new EnemyEvoCoefsConfig from the parameters of one sheet for the given version, and
 * names the two coefficient fields that ConfigTable.All also passes as JSON fields for this
 * record.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads how enemies grow from level to level.</summary>
public sealed class EnemyEvoCoefConverter(ISheetSource sheets) : TableConverter<EnemyEvoCoefsConfig>(sheets, "Enemy evo coef config")
{
    private const string DEVELOPMENT_SHEET = "2062733281";

    protected override async Task<EnemyEvoCoefsConfig> Convert(int version) =>
        (await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET)).Parameters(new EnemyEvoCoefsConfig(), version,
            nameof(EnemyEvoCoefsConfig.HealthChangeCoef),
            nameof(EnemyEvoCoefsConfig.AttackChangeCoef));
}
