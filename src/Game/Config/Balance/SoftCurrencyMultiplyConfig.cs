using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>By how much the coins of an attempt can be multiplied, by stage index.</summary>
public sealed class SoftCurrencyMultiplyConfig
{
    public Dictionary<int, float> StageRewards = [];
}

/// <summary>Reads by how much the coins of an attempt can be multiplied.</summary>
public sealed class SoftCurrencyMultiplyConverter(ISheetSource sheets)
    : SheetConverter<SoftCurrencyMultiplyConfig>(sheets, "In game soft currency config", SheetConst.GAME_ID, "coins-by-stage.csv", "1755534062")
{
    protected override SoftCurrencyMultiplyConfig Convert(Sheet sheet, int version)
    {
        var config = new SoftCurrencyMultiplyConfig();
        var column = $"PARAM_VALUE_{version}";
        foreach (var row in sheet.Rows)
        {
            if (row.Json<float[]>(column) is not [var stage, var multiplier, ..])
                row.Fatal(column, "a stage index and its multiplier are needed, such as [0, 1.5]");
            else if (!config.StageRewards.TryAdd((int)stage, multiplier))
                row.Fatal(column, $"stage {(int)stage} stands here twice");
        }
        return config;
    }
}
