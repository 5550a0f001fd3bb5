using Nakama;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>The player's account on the game's server.</summary>
public interface INakamaAccountService
{
    Task DeleteAccount();
    Task UpdateDisplayName(string displayName);
    Task UpdateAvatarUrl(string avatarUrl);
    Task<string?> GetDisplayName();
    Task<string?> GetAvatarUrl();
}

public sealed class NakamaAccountService(ISessionService sessions) : INakamaAccountService
{
    public async Task DeleteAccount()
    {
        if (!sessions.CanCall())
            return;
        Log.Progress.Info("Start delete account.");
        if (!await sessions.TrySend("Error delete account: ", static (client, session) => client.DeleteAccountAsync(session)))
            return;
        sessions.SignOut();
        Log.Progress.Info("End delete account.");
    }

    public Task UpdateDisplayName(string displayName) =>
        sessions.TrySend("Update user name: ", (client, session) => client.UpdateAccountAsync(session, username: null, displayName));

    public Task UpdateAvatarUrl(string avatarUrl) =>
        sessions.TrySend("Update avatar url: ", (client, session) => client.UpdateAccountAsync(session, username: null, avatarUrl: avatarUrl));

    public async Task<string?> GetDisplayName() => (await GetAccount("Get display name: "))?.User?.DisplayName;

    public async Task<string?> GetAvatarUrl() => (await GetAccount("Get avatar url: "))?.User?.AvatarUrl;

    private Task<IApiAccount?> GetAccount(string failure) =>
        sessions.TryCall(LogLevel.Error, failure, static (client, session) => client.GetAccountAsync(session));
}
