namespace Zorvel.Framework.Builds;

/// <summary>Where remote content lies.</summary>
public sealed class CdnConfig
{
    public static CdnConfig Instance => World.Current.Resources.Need<CdnConfig>("Cdn/CdnConfig");

    public string CdnCurrentUrl { get; init; } = "";
    public string CdnReleaseUrl { get; init; } = "";
    public string CdnDevelopUrl { get; init; } = "";
}
