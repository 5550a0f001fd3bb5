using Nakama;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>The player's session on the game's server.</summary>
public interface ISessionService
{
    ISession? Session { get; }

    bool IsAvailable();

    /// <summary>Signs the player in, or gives up waiting for it; the resolver tells which of two accounts has come further.</summary>
    Task Initialize(ProgressResolverService progressResolverService);

    /// <summary>Makes a call with the session. If that has run out, the player is signed in again and the call is made once more.</summary>
    Task<T> Call<T>(Func<IClient, ISession, Task<T>> call);

    /// <summary>For a session whose account is gone.</summary>
    void SignOut();
}
