using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>What battle energy costs and how fast it is made.</summary>
public sealed class EnergyConfig : INeedsRows
{
    public float MagicCoef;
    public float Cost;
    public int EnergyResourceRewardButton;
    public List<EnergyData> Levels = [];

    bool INeedsRows.HasRows => Levels.Count > 0;
}

/// <summary>Price and speed of one level of energy production.</summary>
public sealed class EnergyData
{
    public int Level;
    public long Cost;
    public float EnergyPerSec;
}

/// <summary>Reads what battle energy costs and how fast it is made.</summary>
public sealed class EnergyConverter(ISheetSource sheets) : TableConverter<EnergyConfig>(sheets, "Energy config")
{
    private const string BASE_SHEET = "1411765661";
    private const string LEVELS_SHEET = "103715426";

    protected override async Task<EnergyConfig> Convert(int version)
    {
        var parameters = await Read(SheetConst.GAME_ID, "energy.csv", BASE_SHEET);
        var config = parameters.Parameters(new EnergyConfig(), version);
        var levels = await Read(SheetConst.GAME_ID, "energy-levels.csv", LEVELS_SHEET);
        config.Levels = levels.Read(row => new EnergyData
        {
            Level = row.Int("LEVEL"),
            Cost = row.Long($"COST_{version}"),
            EnergyPerSec = row.Float($"ENERGY_PER_SEC_{version}"),
        });
        return config;
    }
}
