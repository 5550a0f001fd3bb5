namespace Zorvel.Services.Analytics;

/// <summary>What fuel is spent on.</summary>
public static class FuelCurrencyOutcomePlaces
{
    public const string LevelStart = "level_start";
    public const string CheckpointUsage = "checkpoint_usage";
}
