using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>The levels of the backpack.</summary>
public sealed class BackpackConfig
{
    public List<BackpackData> Data = [];
}

/// <summary>Price and size of one backpack level.</summary>
public sealed class BackpackData
{
    public int Level;
    public int GemCost;
    public int GearCost;
    public int Capacity;
}

/// <summary>Reads price and size of the backpack levels.</summary>
public sealed class BackpackConfigConverter(ISheetSource sheets)
    : SheetConverter<BackpackConfig>(sheets, "Backpack config", SheetConst.FEATURES_ID, "backpack.csv", "1414504284")
{
    protected override BackpackConfig Convert(Sheet sheet, int version) => new()
    {
        Data = sheet.Read(row => new BackpackData
        {
            Level = row.Int("LEVEL"),
            GemCost = row.Int($"GEM_COST_{version}"),
            GearCost = row.Int($"GEAR_COST_{version}"),
            Capacity = row.Int($"CAPACITY_{version}"),
        }),
    };
}
