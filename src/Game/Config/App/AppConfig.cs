namespace Zorvel.Config;

/// <summary>Which versions of the game must or may be updated, and the gift for doing so.</summary>
public sealed class AppConfig
{
    public string MinSupportedVersion = "";
    public string[] SoftUpdateVersions = [];
    public int AppUpdateGemsReward;
}
