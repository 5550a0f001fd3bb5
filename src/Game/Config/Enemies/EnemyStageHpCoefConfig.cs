/*
 * Loads the factors for enemy health from a sheet chosen by version. Each row becomes one element
 * with five stage records, which one helper fills from columns that differ only in their stage
 * suffix. HasRows lets a result without rows be told apart from one that can be used.
 */
using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>Health factors of enemies by level and stage; row n holds level n.</summary>
public sealed class EnemyStageHpCoefConfig : INeedsRows
{
    public List<EnemyStageHpElement> Elements = [];

    bool INeedsRows.HasRows => Elements.Count > 0;
}

/// <summary>Health factors of enemies in the five stages of one level.</summary>
public sealed class EnemyStageHpElement
{
    public int Level;
    public EnemyStageData Stage_1 = new();
    public EnemyStageData Stage_2 = new();
    public EnemyStageData Stage_3 = new();
    public EnemyStageData Stage_4 = new();
    public EnemyStageData Stage_5 = new();
}

/// <summary>Health factors of each sort of enemy in one stage.</summary>
public sealed class EnemyStageData
{
    public float SmallMobCoef;
    public float SmallRangedMobCoef;
    public float BigMobCoef;
    public float EliteMobCoef;
    public float FlyingMobCoef;
    public float EliteFlyingMobCoef;
    public float TowerHpCoef;
}

/// <summary>Reads the health factors of enemies by level and stage.</summary>
public sealed class EnemyHpConverter(ISheetSource sheets) : TableConverter<EnemyStageHpCoefConfig>(sheets, "Enemy Stage Hp Coefficient Config")
{
    private const string DEVELOPMENT_SHEET_1 = "465956048";
    private const string DEVELOPMENT_SHEET_2 = "1809068597";

    protected override async Task<EnemyStageHpCoefConfig> Convert(int version)
    {
        // Version 1 has its own sheet and every other number falls to the second, so version 3
        // reads the same as version 2. The column names do not change with the version.
        var sheet = await Read(SheetConst.GAME_ID, "enemy-stage-health.csv", version == 1 ? DEVELOPMENT_SHEET_1 : DEVELOPMENT_SHEET_2);
        return new EnemyStageHpCoefConfig
        {
            Elements = sheet.Read(row => new EnemyStageHpElement
            {
                Level = row.Int("Level"),
                Stage_1 = ReadStage(row, 1),
                Stage_2 = ReadStage(row, 2),
                Stage_3 = ReadStage(row, 3),
                Stage_4 = ReadStage(row, 4),
                Stage_5 = ReadStage(row, 5),
            }),
        };
    }

    /// <summary>
    /// The stage number ends the column name: stage 3 takes M_3 for big enemies and EF_3 for elite
    /// flying ones. A sixth stage would need its own columns, a field in EnemyStageHpElement and
    /// one more call in Convert.
    /// </summary>
    private static EnemyStageData ReadStage(SheetRow row, int stage) => new()
    {
        BigMobCoef = row.Float($"M_{stage}"),
        SmallMobCoef = row.Float($"S_{stage}"),
        EliteMobCoef = row.Float($"E_{stage}"),
        FlyingMobCoef = row.Float($"F_{stage}"),
        SmallRangedMobCoef = row.Float($"R_{stage}"),
        EliteFlyingMobCoef = row.Float($"EF_{stage}"),
        TowerHpCoef = row.Float($"T_{stage}"),
    };
}
