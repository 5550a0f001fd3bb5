using Zorvel.Balance;

namespace Engine.Benchmarks;

/// <summary>What it takes to get from world to world, at a first start and at a later one.</summary>
internal static class WorldsBenchmark
{
    public static void Run()
    {
        var cache = Directory.CreateTempSubdirectory("worlds-").FullName;
        try
        {
            Report("first start", Tour(cache, 33));
            var again = Tour(cache, 55);
            Report("second start", again[..33]);
            Console.WriteLine($"  memory: {again[4].Memory >> 20} MB in level 5, {again[54].Memory >> 20} MB in level 55 (aim: at most a tenth more)");
        }
        finally
        {
            Directory.Delete(cache, recursive: true);
        }
    }

    private static List<WorldTour.Visit> Tour(string cache, int levels)
    {
        using var tour = new WorldTour(cache);
        return [.. tour.Through(levels)];
    }

    private static void Report(string start, List<WorldTour.Visit> visits) => Console.WriteLine(
        $"  {start}, at worst: the curtain waits {visits.Max(static visit => visit.Curtain):F2} s (aim: under 3); " +
        $"the next world is ready after {visits.Max(static visit => visit.NextReady):F2} s (aim: under 1 from the second start), " +
        $"its music after {visits.Max(static visit => visit.NextHeard):F1} s; a frame takes {visits.Max(static visit => visit.LongestFrame) * 1000:F0} ms meanwhile");
}
