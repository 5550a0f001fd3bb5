namespace Zorvel.Desktop.Server;

/// <summary>All that the server knows of one player.</summary>
public sealed class Account
{
    public required string Id { get; init; }

    public required string Username { get; set; }

    public string? DisplayName { get; set; }

    public string? AvatarUrl { get; set; }

    /// <summary>Such as "device:…" and "google:…".</summary>
    public HashSet<string> Identities { get; init; } = [];

    /// <summary>JSON texts by "collection/key".</summary>
    public Dictionary<string, string> Objects { get; init; } = [];

    public long? BestScore { get; set; }

    public HashSet<string> ClaimedLetters { get; init; } = [];
}
