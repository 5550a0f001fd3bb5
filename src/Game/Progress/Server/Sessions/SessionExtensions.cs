using Nakama;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>No call to the server fails its caller: trouble goes to the log and gives no answer.</summary>
public static class SessionExtensions
{
    public static bool CanCall(this ISessionService sessions) => World.Current.Network.IsReachable && sessions.IsAvailable();

    /// <param name="failure">What the line about a failure begins with.</param>
    public static Task<T?> TryCall<T>(
        this ISessionService sessions, LogLevel level, string failure, Func<IClient, ISession, Task<T>> call) where T : class =>
        sessions.CanCall() ? Log.Server.Try(level, failure, () => sessions.Call(call)) : Task.FromResult<T?>(null);

    /// <summary>For a call without an answer; tells whether it was made.</summary>
    public static async Task<bool> TrySend(this ISessionService sessions, string failure, Func<IClient, ISession, Task> call) =>
        await sessions.TryCall(LogLevel.Error, failure, async (client, session) =>
        {
            await call(client, session);
            return session;
        }) != null;
}
