namespace Zorvel.Framework.Builds;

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
