namespace Zorvel.Framework.Builds;

/// <summary>Facts about this build, written when it is made.</summary>
public sealed class BuildInfoConfig
{
    public static BuildInfoConfig Instance => World.Current.Resources.Need<BuildInfoConfig>("Builds/BuildInfoConfig");

    public string FullInfo { get; init; } = "";
    public string BuildAppVersion { get; init; } = "";
    public string BuildVersionCode { get; init; } = "";
    public string BuildCredentialType { get; init; } = "";
    public string BuildTime { get; init; } = "";
}
