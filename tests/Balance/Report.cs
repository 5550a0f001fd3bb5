namespace Zorvel.Balance;

/// <summary>Sums up how players of one kind fared.</summary>
public static class Report
{
    private const string Head = "level  attempts           mean  won after       lost after      coins lost  stages lost in  too poor";

    public static string Table(IReadOnlyList<IReadOnlyList<Attempt>> runs)
    {
        var levels = runs.SelectMany(static run => run).GroupBy(static attempt => attempt.Level).OrderBy(static level => level.Key);
        return string.Join(Environment.NewLine, levels.Select(Line).Prepend(Head));
    }

    /// <summary>Attempts in all, for a player of the kind.</summary>
    public static double Total(IReadOnlyList<IReadOnlyList<Attempt>> runs) => runs.Average(static run => run.Count);

    private static string Line(IGrouping<int, Attempt> level)
    {
        var (won, lost) = (level.Where(static a => a.IsWon).ToList(), level.Where(static a => !a.IsWon).ToList());
        var numbers = won.CountBy(static a => a.Number).OrderBy(static number => number.Key).Select(static number => $"{number.Key}:{number.Value}");
        var stages = lost.CountBy(static a => a.Stage).OrderBy(static stage => stage.Key).Select(static stage => $"{stage.Key}:{stage.Value}");
        var poor = level.Count(static a => a is { Number: > 1, Bought.Count: 0 });
        return $"{level.Key,5}  {string.Join(' ', numbers),-17} {Mean(won, static a => a.Number),5:F1}  {Spread(won, static a => a.Seconds),-14}  "
            + $"{Spread(lost, static a => a.Seconds),-14}  {Spread(lost, static a => a.Coins),-10}  {string.Join(' ', stages),-14}  {poor}";
    }

    private static string Spread(List<Attempt> attempts, Func<Attempt, double> value) => attempts.Count == 0
        ? "-"
        : $"{attempts.Min(value):F0}-{Mean(attempts, value):F0}-{attempts.Max(value):F0}";

    private static double Mean(List<Attempt> attempts, Func<Attempt, double> value) => attempts.Select(value).DefaultIfEmpty().Average();
}
