using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Zorvel.Desktop.Server;

/// <summary>The one ranking, which keeps each player's best score. Its 64-bit numbers travel as text.</summary>
internal static class LeaderboardCalls
{
    private const string Id = "leaderboard-1";

    public static object Answer(ServerRequest request, Account account, List<Account> all)
    {
        var limit = int.TryParse(request.Query["limit"], CultureInfo.InvariantCulture, out var asked) ? asked : 1;
        if (limit is < 1 or > 100)
            throw Refusal.Invalid("Invalid limit - limit must be between 1 and 100.");
        return (request.Method, request.Path[2..]) switch
        {
            ("POST", [Id]) => Write(request.Body, account, all),
            ("GET", [Id]) => new { records = Ranking(all).Take(limit).Select(Record).ToList() },
            ("GET", [Id, "owner", var owner]) => new { records = Around(owner, limit, Ranking(all)).Select(Record).ToList() },
            _ => throw Refusal.NotFound("Leaderboard not found."),
        };
    }

    private static object Write(JObject body, Account account, List<Account> all)
    {
        if (!long.TryParse((string?)body["score"], NumberStyles.None, CultureInfo.InvariantCulture, out var score))
            throw Refusal.Invalid("Invalid score value, must be >= 0.");
        account.BestScore = Math.Max(score, account.BestScore ?? 0);
        return Record(Ranking(all).Find(entry => entry.Account == account));
    }

    private static List<(int Index, Account Account)> Ranking(List<Account> all) =>
        [.. all.Where(static account => account.BestScore != null).OrderByDescending(static account => account.BestScore).Index()];

    private static IEnumerable<(int Index, Account Account)> Around(string owner, int limit, List<(int Index, Account Account)> ranking) =>
        ranking.FindIndex(entry => entry.Account.Id == owner) is var place and >= 0 ? ranking.Skip(place - limit / 2).Take(limit) : [];

    private static object Record((int Index, Account Account) entry) => new
    {
        leaderboard_id = Id, owner_id = entry.Account.Id, username = entry.Account.Username,
        score = $"{entry.Account.BestScore}", subscore = "0", rank = $"{entry.Index + 1}",
    };
}
