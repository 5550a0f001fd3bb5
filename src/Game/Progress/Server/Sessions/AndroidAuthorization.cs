using Nakama;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>The platform's games account. A player who is not signed in there is asked only once.</summary>
public sealed class AndroidAuthorization(IClient client, IGamesAccount gamesAccount, VexoGamesServices publisher) : IAuthorization
{
    private bool? _isSignedIn;

    public async Task<ISession?> CreateSession(bool createAccount) => await GetToken() is { Length: > 0 } code
        ? await Log.Authorization.Try(LogLevel.Error, "Android create session: ", () => client.AuthenticateGoogleAsync(code, create: createAccount))
        : null;

    public async Task TryLink(ISession linkToSession)
    {
        if (await GetToken() is { Length: > 0 } code)
            await Log.Authorization.Try("Android try link: ", () => client.LinkGoogleAsync(linkToSession, code));
    }

    public Task TryForceLinkTo(ISession linkToSession) => Log.Authorization.Try(
        "Android try force link: ", async () => await publisher.ForceLinkAsync(client, linkToSession, "google", await GetToken() ?? ""));

    private async Task<string?> GetToken() => (_isSignedIn ??= await SignIn())
        ? await Log.Authorization.Try(LogLevel.Error, "Play games platform. RequestServerSideAccess: ", gamesAccount.RequestServerSideAccess)
        : null;

    private async Task<bool> SignIn()
    {
        try
        {
            Log.Authorization.Info("Play games platform. Authenticate started.");
            var isSignedIn = await gamesAccount.Authenticate();
            Log.Authorization.Info("Play games platform. Authenticate ended.");
            return isSignedIn;
        }
        catch (Exception error)
        {
            Log.Authorization.Info("Play games platform. Authenticate: {0}", error.Message);
            return false;
        }
    }
}

/// <summary>The player's account with the platform's games service.</summary>
public interface IGamesAccount
{
    /// <summary>Whether he is signed in there.</summary>
    Task<bool> Authenticate();

    /// <summary>A code with which the game's server can ask the platform who he is. It is a secret, and good for one use.</summary>
    Task<string> RequestServerSideAccess();
}
