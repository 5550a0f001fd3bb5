using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>The session as it is without a connection: there is none.</summary>
public sealed class SessionService : ISessionService
{
    public bool IsAvailable() => false;

    public Task Initialize(IProgressResolverService progressResolverService) => Task.CompletedTask;
}
