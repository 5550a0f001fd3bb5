using Zorvel.Config;

namespace Zorvel.Services.Energy;

/// <summary>What the levels of energy production cost and bring.</summary>
public interface IEnergyService
{
    /// <summary>The coins that lead from this level to the next.</summary>
    long GetCurrentPrice(int level);

    float GetEnergyPerSec(int level);
}

/// <summary>Reads them from the table, whose last row goes for every level that it lacks; without the table they follow formulas.</summary>
public sealed class EnergyService(IConfigService configService) : IEnergyService
{
    private const float SpeedPerLevel = 0.02f;
    private const float BaseSpeed = 0.18f;

    private EnergyConfig Config => configService.EnergyConfig;

    public long GetCurrentPrice(int level) =>
        configService.EnergyLevelsEnabled ? RowOf(level).Cost : int.CreateSaturating(Config.Cost * MathF.Pow(Config.MagicCoef, level));

    public float GetEnergyPerSec(int level) => configService.EnergyLevelsEnabled ? RowOf(level).EnergyPerSec : level * SpeedPerLevel + BaseSpeed;

    private EnergyData RowOf(int level)
    {
        foreach (var row in Config.Levels)
        {
            if (row.Level == level)
                return row;
        }
        return Config.Levels[^1];
    }
}
