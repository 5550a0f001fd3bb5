/*
 * Reads the backpack levels from one sheet that holds the versions side by side, so the version
 * picks columns and not a sheet.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads price and size of the backpack levels.</summary>
public sealed class BackpackConfigConverter(ISheetSource sheets) : TableConverter<BackpackConfig>(sheets, "Backpack config")
{
    private const string DEVELOPMENT_SHEET = "1414504284";

    protected override async Task<BackpackConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET);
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
