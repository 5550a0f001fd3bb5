using Nakama;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>No call to the server fails its caller: trouble goes to the log and gives no answer.</summary>
public static class SessionExtensions
{
    private const float Patience = 5;

    /// <summary>Start-up waits no longer than this for a server; what it answers later still arrives.</summary>
    /// <returns>Whether it has answered.</returns>
    public static async Task<bool> ForAWhile(this Task answer)
    {
        answer.Forget();
        var world = World.Current;
        var limit = world.Clock.Time + Patience;
        await world.Waits.Until(() => answer.IsCompleted || world.Clock.Time >= limit);
        return answer.IsCompleted;
    }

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

    public static async Task<T?> Try<T>(this LogCategory log, LogLevel level, string failure, Func<Task<T>> call) where T : class
    {
        try
        {
            return await call();
        }
        catch (Exception error)
        {
            log.Log(level, "{0}{1}", [failure, error.Message]);
            return null;
        }
    }

    public static async Task Try(this LogCategory log, string failure, Func<Task> call)
    {
        try
        {
            await call();
        }
        catch (Exception error)
        {
            log.Error("{0}{1}", failure, error.Message);
        }
    }
}
