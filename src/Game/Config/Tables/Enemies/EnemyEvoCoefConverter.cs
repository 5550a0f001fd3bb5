namespace Zorvel.Config.Tables;

/// <summary>Reads how enemies grow from level to level.</summary>
public sealed class EnemyEvoCoefConverter(ISheetSource sheets) : TableConverter<EnemyEvoCoefsConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "2062733281";

    protected override async Task<EnemyEvoCoefsConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = sheet.Parameters(new EnemyEvoCoefsConfig(), version,
            nameof(EnemyEvoCoefsConfig.HealthChangeCoef),
            nameof(EnemyEvoCoefsConfig.AttackChangeCoef));
        Report("Enemy evo coef config", version);
        return config;
    }
}
