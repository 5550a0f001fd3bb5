namespace Zorvel.Framework.Network;

public static class NetworkConnection
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    /// <summary>Whether a page answers. Whatever goes wrong is a no.</summary>
    public static async Task<bool> CheckNetworkAvailable(string url)
    {
        var network = World.Current.Network;
        return url != "" && network.IsReachable && (await network.Get(url, Patience)).IsSuccess;
    }
}
