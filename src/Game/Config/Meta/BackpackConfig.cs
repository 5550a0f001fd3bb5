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
public sealed class BackpackConfigConverter(ISheetSource sheets) : TableConverter<BackpackConfig>(sheets, "Backpack config")
{
    private const string DEVELOPMENT_SHEET = "1414504284";

    protected override async Task<BackpackConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.FEATURES_ID, "backpack.csv", DEVELOPMENT_SHEET);
        return new BackpackConfig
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
}
