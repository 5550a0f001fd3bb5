namespace Zorvel.Config;

/// <summary>Profile experience, levels and their rewards.</summary>
public sealed class ProfileConfig
{
    public int HardCurrencyCount;
    public ProfileLevelExpConfig LevelExpConfig = new();
    public ProfileLevelUpCoefConfig LevelUpCoefConfig = new();
    public ProfileRewardsConfig RewardsConfig = new();
    public ProfileRewardsCycleConfig RewardsCycleConfig = new();
}
