namespace Zorvel.Framework.Builds;

/// <summary>The game servers, and which of them this build uses.</summary>
public sealed class ServerConfig(params IReadOnlyList<ServerData> servers)
{
    public BuildEnvironment Environment { get; set; }

    /// <summary>The first server for this kind of build, else for every kind, or an empty entry; prototypes share the one of development.</summary>
    public ServerData ServerData()
    {
        var wanted = Environment == BuildEnvironment.Prototype ? BuildEnvironment.Development : Environment;
        return servers.FirstOrDefault(server => server.Environment == wanted)
            ?? servers.FirstOrDefault(static server => server.Environment == BuildEnvironment.None) ?? new ServerData();
    }
}

/// <summary>The game server of one kind of build.</summary>
public sealed record ServerData
{
    /// <summary>The usual one of the scheme if none is given.</summary>
    public int Port
    {
        get => field != 0 ? field : Scheme.ToLowerInvariant() switch { "https" => 443, "http" => 80, _ => 0 };
        init;
    }

    public string Host { get; init; } = "";
    public string Scheme { get; init; } = "";
    public string ServerKey { get; init; } = "";

    /// <summary>None for every kind.</summary>
    public BuildEnvironment Environment { get; init; }

    /// <summary>None if the entry names no proper address.</summary>
    public Uri? Address => Uri.TryCreate(ToString(), UriKind.Absolute, out var address) ? address : null;

    /// <summary>Without the key, so that it cannot slip into a log.</summary>
    public override string ToString() => $"{Scheme}://{Host}:{Port}";
}
