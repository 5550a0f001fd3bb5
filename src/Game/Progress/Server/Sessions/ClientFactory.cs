/*
 * Makes the Nakama client for the configured server, after checking the address, and sends its
 * requests through a NetworkAdapter on the world's network.
 */
using Nakama;
using Zorvel.Framework.Builds;

namespace Zorvel.Progress.Server;

public static class ClientFactory
{
    /// <exception cref="InvalidOperationException">Keys and tokens would travel in the clear.</exception>
    public static IClient CreateClient(World world, ServerConfig serverConfig, VexoGamesServices publisher)
    {
        var server = serverConfig.ServerData();
        if (!Network.IsSafe(server.Address))
            throw new InvalidOperationException($"{server} is neither an https address nor one on this machine.");
        var adapter = new NetworkAdapter(world.Network, publisher.StorageWriteQuery);
        // With automatic refresh off, the client does not renew a session by itself; its users
        // must do so.
        return new Client(server.Scheme, server.Host, server.Port, server.ServerKey, adapter, autoRefreshSession: false);
    }
}
