namespace Zorvel.Progress.Server;

/// <summary>The rankings as they are without a connection: silent.</summary>
public sealed class NakamaLeaderboardService : INakamaLeaderboardService
{
    public Task ListLeaderboardRecords(string leaderboardName) => Task.CompletedTask;

    public Task ListLeaderboardRecordsAroundOwner(string leaderboardName, int leaderboardLimit) => Task.CompletedTask;

    public Task WriteLeaderboard(string leaderboardName, int score) => Task.CompletedTask;
}
