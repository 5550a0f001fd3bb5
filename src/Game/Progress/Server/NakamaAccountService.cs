namespace Zorvel.Progress.Server;

/// <summary>The account as it is without a connection: nothing can be changed or read.</summary>
public sealed class NakamaAccountService : INakamaAccountService
{
    public Task DeleteAccount() => Task.CompletedTask;

    public Task UpdateDisplayName(string displayName) => Task.CompletedTask;

    public Task UpdateAvatarUrl(string avatarUrl) => Task.CompletedTask;

    public Task<string?> GetDisplayName() => Task.FromResult<string?>(null);

    public Task<string?> GetAvatarUrl() => Task.FromResult<string?>(null);
}
