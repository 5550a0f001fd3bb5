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

/// <summary>The game server of one kind of build.</summary>
public sealed record ServerData
{
    public int Port { get; init; }
    public string Host { get; init; } = "";
    public string Scheme { get; init; } = "";
    public string ServerKey { get; init; } = "";
    public BuildEnvironment Environment { get; init; }

    /// <summary>None if the entry names no proper address.</summary>
    public Uri? Address => Uri.TryCreate(ToString(), UriKind.Absolute, out var address) ? address : null;

    /// <summary>Without the key, so that it cannot slip into a log.</summary>
    public override string ToString() => $"{Scheme}://{Host}:{Port}";
}
