namespace Zorvel.Config;

/// <summary>Minutes until the coins and energy buttons offer an ad again.</summary>
public sealed class RewardTimers
{
    public float GetCoinsTimer;
    public float GetCoinsTimerAfterNoAds;
    public float GetEnergyTimer;
}
