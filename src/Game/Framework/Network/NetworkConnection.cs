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

/// <summary>Tells the player about trouble with the connection.</summary>
public interface IConnectionChecker
{
    void ShowBadConnection();

    /// <summary>The game waits until he has read it.</summary>
    void ShowNoConnection();
}
