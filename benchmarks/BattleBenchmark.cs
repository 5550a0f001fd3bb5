using Zorvel.Balance;

namespace Engine.Benchmarks;

/// <summary>The fullest battle there can be, unseen and in a window.</summary>
internal static class BattleBenchmark
{
    private const int Rounds = 7;
    private const double RealTime = 1000 / 60.0;

    public static void Run()
    {
        foreach (var (bullets, moreBullets) in new[] { (70, 0), (200, 2) })
        {
            var (time, bytes) = Measure(moreBullets, isSeen: false);
            Console.WriteLine($"  {bullets} bullets a second: {RealTime / time:F0} times faster than life, {bytes} bytes a frame (aim: over 10, under 2048)");
        }
        Console.WriteLine($"  in a window: {1000 / Measure(0, isSeen: true).Milliseconds:F0} frames a second (aim: over 60)");

        // Each booster has its own cost, so here the mean counts, but for the first rounds.
        var arsenal = FullBattle.MeasureArsenal(3 * Rounds).Skip(Rounds).ToList();
        Console.WriteLine(
            $"  six kinds, all buffs, boosters: {RealTime / arsenal.Average(static round => round.Milliseconds):F0} times faster than life, " +
            $"{arsenal.Average(static round => round.Bytes):F0} bytes a frame (aim: over 20, under 2048)");
        var seen = FullBattle.MeasureArsenal(Rounds, isSeen: true).Skip(2).Average(static round => round.Milliseconds);
        Console.WriteLine($"  the same in a window: {1000 / seen:F0} frames a second (aim: over 60)");
    }

    private static (double Milliseconds, long Bytes) Measure(int moreBullets, bool isSeen)
    {
        var rounds = FullBattle.Measure(Rounds, moreBullets, isSeen).ToList();
        return (rounds.Select(static round => round.Milliseconds).Order().ElementAt(Rounds / 2), rounds.Min(static round => round.Bytes));
    }
}
