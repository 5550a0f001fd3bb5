namespace Zorvel.Framework.Builds;

/// <summary>The game servers, and which of them this build uses.</summary>
public sealed class ServerConfig(params IReadOnlyList<ServerData> servers)
{
    public BuildEnvironment Environment { get; set; }

    /// <summary>The first server for this kind of build, or an empty entry; prototypes share the one of development.</summary>
    public ServerData ServerData()
    {
        var wanted = Environment == BuildEnvironment.Prototype ? BuildEnvironment.Development : Environment;
        return servers.FirstOrDefault(server => server.Environment == wanted) ?? new ServerData();
    }
}
