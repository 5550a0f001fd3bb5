namespace Zorvel.Config;

/// <summary>The gems given for a won level.</summary>
public sealed class RewardLevelConfig
{
    public int HardCurrencyCount;
}
