namespace Zorvel.Config;

/// <summary>How often rewards for watching ads come back.</summary>
public sealed class AdsConfig
{
    public RewardTimers RewardTimers = new();
}
