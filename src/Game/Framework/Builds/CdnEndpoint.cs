namespace Zorvel.Framework.Builds;

public static class CdnEndpoint
{
    public static string URL => CdnConfig.Instance.CdnCurrentUrl;
}
