using System.Security.Cryptography;
using Newtonsoft.Json;
using Zorvel.Progress.Local;

namespace Zorvel.Desktop.Server;

/// <summary>What the server keeps in its file.</summary>
public sealed class ServerState
{
    /// <summary>Signs the tokens.</summary>
    public byte[] Secret { get; set; } = NewSecret();

    /// <summary>Accounts are numbered, so that a scripted game gets the same one each time.</summary>
    public int AccountsMade { get; set; }

    public List<Account> Accounts { get; init; } = [];

    public static byte[] NewSecret() => RandomNumberGenerator.GetBytes(32);

    /// <summary>One that cannot be read is put aside, and the game fills a new one from its save.</summary>
    public static ServerState Read(SparedFile? file)
    {
        file?.Read();
        return file?.Text is { } text ? Parse(text)! : new();
    }

    public static ServerState? Parse(string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<ServerState>(text, SerializationSettings.Reading);
        }
        catch (Exception error) when (error is JsonException or FormatException)
        {
            return null;
        }
    }

    public Account? Owner(string identity) => Accounts.Find(account => account.Identities.Contains(identity));

    public Account AddAccount(string identity)
    {
        var number = ++AccountsMade;
        Accounts.Add(new Account { Id = $"00000000-0000-4000-8000-{number:x12}", Username = $"player{number}", Identities = [identity] });
        return Accounts[^1];
    }
}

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
