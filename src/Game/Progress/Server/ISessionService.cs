using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>The player's session on the game's server.</summary>
public interface ISessionService
{
    bool IsAvailable();

    /// <summary>Signs the player in; the resolver tells which of two accounts has come further.</summary>
    Task Initialize(IProgressResolverService progressResolverService);
}
