using Zorvel.Balance;
using Zorvel.Data;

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
        foreach (var arsenal in FullBattle.Arsenals)
            RunBuffed(arsenal);
    }

    /// <summary>Rounds differ by their boosters, so they are averaged, without the first ones, in which the pools fill.</summary>
    private static void RunBuffed(WeaponType[] arsenal)
    {
        var unseen = FullBattle.Measure(2 * Rounds, arsenal).Skip(Rounds).ToList();
        var seen = FullBattle.Measure(Rounds, arsenal, isSeen: true).Skip(1).Average(static round => round.Milliseconds);
        Console.WriteLine($"  {string.Join(", ", arsenal)} with all buffs and a booster:");
        Console.WriteLine($"    {RealTime / unseen.Average(static round => round.Milliseconds):F0} times faster than life (aim: over 20)");
        Console.WriteLine($"    {unseen.Average(static round => round.Bytes):F0} bytes a frame (aim: under 2048)");
        Console.WriteLine($"    {1000 / seen:F0} frames a second in a window (aim: over 60)");
    }

    private static (double Milliseconds, long Bytes) Measure(int moreBullets, bool isSeen)
    {
        var rounds = FullBattle.Measure(Rounds, moreBullets, isSeen).ToList();
        return (rounds.Select(static round => round.Milliseconds).Order().ElementAt(Rounds / 2), rounds.Min(static round => round.Bytes));
    }
}
