using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>When checkpoints open and what restarting from them costs.</summary>
public sealed class CheckpointConfig
{
    public int OpenLvl;
    public int OpenStage;
    public int FuelForStage2;
    public int FuelForStage3;
    public int FuelForStage4;
    public int FuelForStage5;
    public int FuelForBossStage;
    public int EnergyForStage;
    public int IsForAds;
    public GoldPerStage[] GoldPerLevels = [];
}

/// <summary>The coins given at each checkpoint of one level.</summary>
public sealed class GoldPerStage
{
    public int[] Golds = [];
}

/// <summary>Reads when checkpoints open, what they cost and the coins they give.</summary>
public sealed class CheckpointConfigConverter(ISheetSource sheets) : TableConverter<CheckpointConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET_CONFIG = "1927719412";
    private const string DEVELOPMENT_SHEET_GOLD = "1217733513";

    protected override async Task<CheckpointConfig> Convert(int version)
    {
        var gold = await Read(SheetConst.FEATURES_ID, "checkpoint-coins.csv", DEVELOPMENT_SHEET_GOLD);
        var parameters = await Read(SheetConst.FEATURES_ID, "checkpoints.csv", DEVELOPMENT_SHEET_CONFIG);
        var config = parameters.Parameters(new CheckpointConfig(), version);
        config.GoldPerLevels = ParseGoldArray(gold);
        return config;
    }

    /// <summary>One entry a level; the first row without a level is the last entry.</summary>
    private static GoldPerStage[] ParseGoldArray(Sheet sheet)
    {
        var levels = sheet.Rows.TakeWhile(row => row.Text("LVL") != "").ToList();
        return [.. levels.Concat(sheet.Rows.Skip(levels.Count).Take(1)).Select(ReadLevel)];
    }

    private static GoldPerStage ReadLevel(SheetRow row) => new()
    {
        Golds = [0, .. Enumerable.Range(2, 4).Select(stage => (int)row.Float($"{stage},00"))],
    };
}
