namespace Zorvel.Progress.Server;

/// <summary>The rankings on the game's server; what they answer goes to the log.</summary>
public interface INakamaLeaderboardService
{
    Task ListLeaderboardRecords(string leaderboardName);
    Task ListLeaderboardRecordsAroundOwner(string leaderboardName, int leaderboardLimit);
    Task WriteLeaderboard(string leaderboardName, int score);
}
