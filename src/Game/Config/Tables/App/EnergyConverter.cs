/*
 * Builds one EnergyConfig from two sheets: the first fills its parameters, the second its list of
 * levels.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads what battle energy costs and how fast it is made.</summary>
public sealed class EnergyConverter(ISheetSource sheets) : TableConverter<EnergyConfig>(sheets, "Energy config")
{
    private const string BASE_SHEET = "1411765661";
    private const string LEVELS_SHEET = "103715426";

    protected override async Task<EnergyConfig> Convert(int version)
    {
        var parameters = await Read(SheetConst.GAME_ID, BASE_SHEET);
        var config = parameters.Parameters(new EnergyConfig(), version);
        var levels = await Read(SheetConst.GAME_ID, LEVELS_SHEET);
        // Set after the parameters, because it replaces the list in the config they filled.
        // Version 2 takes "COST_2" and "ENERGY_PER_SEC_2" for each level.
        config.Levels = levels.Read(row => new EnergyData
        {
            Level = row.Int("LEVEL"),
            Cost = row.Long($"COST_{version}"),
            EnergyPerSec = row.Float($"ENERGY_PER_SEC_{version}"),
        });
        return config;
    }
}
