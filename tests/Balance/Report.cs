namespace Zorvel.Balance;

/// <summary>Sums up how players of one kind fared.</summary>
public static class Report
{
    private const string Head = "level  attempts           mean  minute  won after       lost after      coins lost       stages lost in  too poor  "
        + "fallen  inside  seen  at nests  covered";

    public static string Table(IReadOnlyList<IReadOnlyList<Attempt>> runs)
    {
        var levels = runs.SelectMany(static run => run).GroupBy(static attempt => (attempt.IsBoss, attempt.Level)).OrderBy(static level => level.Key);
        return string.Join(Environment.NewLine, levels.Select(Line).Prepend(Head));
    }

    /// <summary>Of the levels alone, without the bosses.</summary>
    public static string Total(IReadOnlyList<IReadOnlyList<Attempt>> runs)
    {
        var attempts = runs.SelectMany(static run => run).Where(static attempt => !attempt.IsBoss).ToList();
        var ofGoodLength = Mean(attempts.FindAll(static a => a.IsWon), static a => a.Seconds is >= 60 and <= 150 ? 100 : 0);
        return $"{(double)attempts.Count / runs.Count:F1} attempts for each, {ofGoodLength:F0} % of the won ones in 60 to 150 s";
    }

    private static string Line(IGrouping<(bool IsBoss, int Number), Attempt> level)
    {
        var (won, lost) = (level.Where(static a => a.IsWon).ToList(), level.Where(static a => !a.IsWon).ToList());
        var numbers = won.CountBy(static a => a.Number).OrderBy(static number => number.Key).Select(static number => $"{number.Key}:{number.Value}");
        var stages = lost.CountBy(static a => a.Stage).OrderBy(static stage => stage.Key).Select(static stage => $"{stage.Key}:{stage.Value}");
        var poor = level.Count(static a => a is { Number: > 1, Bought.Count: 0 });
        return $"{(level.Key.IsBoss ? "b" : "") + level.Key.Number,5}  {string.Join(' ', numbers),-17} {Mean(won, static a => a.Number),5:F1}  {Mean(won, static a => a.MinutesPlayed),6:F1}  "
            + $"{Spread(won, static a => a.Seconds),-14}  {Spread(lost, static a => a.Seconds),-14}  {Spread(lost, static a => a.Coins),-15}  "
            + $"{string.Join(' ', stages),-14}  {poor,8}  "
            + Seen([.. level.Select(static a => a.Sight)]);
    }

    /// <summary>Enemies fallen in an attempt and the part of them well inside the picture; how many were seen at once, and the part covered.</summary>
    private static string Seen(IReadOnlyList<Sight> sights)
    {
        var glances = sights.SelectMany(static sight => sight.Glances).ToList();
        var atNests = glances.Where(static glance => glance.IsAtNest).DefaultIfEmpty().ToList();
        var inside = 100.0 * sights.Sum(static sight => sight.FallenInside) / sights.Sum(static sight => sight.Fallen);
        var covered = 100.0 * glances.Sum(static glance => glance.Covered) / glances.Sum(static glance => glance.Seen);
        return $"{sights.Average(static sight => sight.Fallen),6:F0}  {inside,4:F0} %  {glances.Average(static glance => glance.Seen),4:F1}  "
            + $"{atNests.Average(static glance => glance.Seen),4:F1}-{atNests.Max(static glance => glance.Seen),-3}  {covered,5:F0} %";
    }

    private static string Spread(List<Attempt> attempts, Func<Attempt, double> value) => attempts.Count == 0
        ? "-"
        : $"{attempts.Min(value):F0}-{Mean(attempts, value):F0}-{attempts.Max(value):F0}";

    private static double Mean(List<Attempt> attempts, Func<Attempt, double> value) => attempts.Select(value).DefaultIfEmpty().Average();
}
