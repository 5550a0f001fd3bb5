namespace Zorvel.Config;

/// <summary>How large the rewards for profile levels are.</summary>
public sealed class ProfileRewardsConfig
{
    public List<ProfileRewardsData> Data = [];
}
