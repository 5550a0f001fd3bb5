using System.Diagnostics;
using Zorvel.Balance;


if (args is ["battle", ..])
{
    FullBattle.Measure(Number(1, 5));
    return;
}
var (runs, levels, cores) = (Number(0, 20), Number(1, 10), Number(2, 4));
var watch = Stopwatch.StartNew();
foreach (var (name, makeBuyer) in new (string, Func<IBuyer>)[] { ("plain", static () => new PlainBuyer()) })
{
    var results = new List<Attempt>[runs];
    Parallel.For(0, runs, new ParallelOptions { MaxDegreeOfParallelism = cores }, run =>
    {
        using var campaign = new Campaign(makeBuyer(), run);
        results[run] = [];
        foreach (var attempt in campaign.Play(levels))
        {
            results[run].Add(attempt);
            if (runs == 1)
                Console.WriteLine($"[{watch.Elapsed.TotalSeconds:F1}] {attempt.Level}.{attempt.Number} {(attempt.IsWon ? "won " : "lost")} {attempt.Seconds,4:F0} s stage {attempt.Stage} coins {attempt.Coins,4} | {attempt.Tower} | {string.Join(", ", attempt.Bought)}");
        }
    });
    Console.WriteLine(Report.Table(results));
    Console.WriteLine($"{name}: {Report.Total(results):F1} attempts, {results.Sum(static run => run.Sum(static attempt => attempt.Seconds)) / watch.Elapsed.TotalSeconds:F0} times faster than life");
}

int Number(int index, int fallback) => args.Length > index ? int.Parse(args[index]) : fallback;
