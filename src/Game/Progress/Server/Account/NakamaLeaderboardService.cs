using Nakama;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>The rankings on the game's server; what they answer goes to the log.</summary>
public sealed class NakamaLeaderboardService(World world, ISessionService sessions)
{
    public Task ListLeaderboardRecords(string leaderboardName) =>
        List((client, session) => client.ListLeaderboardRecordsAsync(session, leaderboardName));

    public Task ListLeaderboardRecordsAroundOwner(string leaderboardName, int leaderboardLimit) => List((client, session) =>
        client.ListLeaderboardRecordsAroundOwnerAsync(session, leaderboardName, session.UserId, limit: leaderboardLimit));

    public async Task WriteLeaderboard(string leaderboardName, int score)
    {
        if (await Ask("Write leaderboard: ", (client, session) => client.WriteLeaderboardRecordAsync(session, leaderboardName, score)) is { } record)
            Log.Server.Info("New record for '{0}' score '{1}'", record.Username, record.Score);
    }

    private async Task List(Func<IClient, ISession, Task<IApiLeaderboardRecordList>> call)
    {
        foreach (var record in (await Ask("List leaderboard: ", call))?.Records ?? [])
            Log.Server.Info("{0}:{1}", record.OwnerId, record.Score);
    }

    /// <summary>Only developers ask, and they want to hear that nobody is signed in.</summary>
    private async Task<T?> Ask<T>(string failure, Func<IClient, ISession, Task<T>> call) where T : class =>
        world.Network.IsReachable ? await Log.Server.Try(LogLevel.Error, failure, () => sessions.Call(call)) : null;
}
