using Zorvel.Balance;
using Zorvel.Data;

namespace Engine.Benchmarks;

/// <summary>The fullest battle there can be, unseen and in a window.</summary>
internal static class BattleBenchmark
{
    private const int Rounds = FullBattle.WarmRounds + FullBattle.ArsenalRounds;

    private const double RealTime = 1000 / 60.0;

    public static void Run()
    {
        foreach (var (bullets, moreBullets) in new[] { (70, 0), (200, 2) })
            ShowUnseen($"{bullets} bullets a second", FullBattle.Measure(Rounds, moreBullets), aim: 10);
        foreach (var arsenal in FullBattle.Arsenals)
            ShowUnseen(Name(arsenal), FullBattle.Measure(Rounds, arsenal), aim: 20);
        ShowSeen("70 bullets a second", FullBattle.Measure(Rounds, isSeen: true));
        foreach (var arsenal in FullBattle.Arsenals)
            ShowSeen(Name(arsenal), FullBattle.Measure(Rounds, arsenal, isSeen: true));
    }

    private static string Name(WeaponType[] arsenal) => $"{string.Join(", ", arsenal)} with all buffs and a booster";

    private static void ShowUnseen(string name, IEnumerable<FullBattle.Round> rounds, int aim)
    {
        var (time, processor, bytes) = Mean(rounds);
        Console.WriteLine($"  {name}: {RealTime / time:F0} times faster than life, {RealTime / processor:F0} by processor time (aim: over {aim}), "
            + $"{bytes} bytes a frame (aim: under 2048)");
    }

    private static void ShowSeen(string name, IEnumerable<FullBattle.Round> rounds)
    {
        var (time, processor, _) = Mean(rounds);
        Console.WriteLine($"  {name}, in a window: {1000 / time:F0} frames a second (aim: over 60), {processor:F0} ms of all processors for each");
    }

    private static FullBattle.Round Mean(IEnumerable<FullBattle.Round> rounds)
    {
        var warm = rounds.Skip(FullBattle.WarmRounds).ToList();
        return new(
            warm.Average(static round => round.Milliseconds),
            warm.Average(static round => round.ProcessorMilliseconds),
            (long)warm.Average(static round => round.Bytes));
    }
}
