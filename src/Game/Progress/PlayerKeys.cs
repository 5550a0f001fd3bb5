namespace Zorvel.Progress;

/// <summary>Keys of the settings store that belong to no progress section.</summary>
public static class PlayerKeys
{
    public const string ClassicSummary = "ClassicSummary";
    public const string GetCoinsRewardTimeout = "GetCoinsRewardTimer";
    public const string GetEnergyResourceRewardTimeout = "GetEnergyResourceRewardTimeout";
}
