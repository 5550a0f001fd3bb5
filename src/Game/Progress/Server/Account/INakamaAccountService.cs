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
