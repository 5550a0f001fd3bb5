using System.Diagnostics;

namespace Engine.Benchmarks;

/// <summary>Ten seconds of a game in which nothing is.</summary>
internal static class FrameBenchmark
{
    private const int Frames = 600;

    public static void Run()
    {
        Measure();
        var times = Enumerable.Range(0, 9).Select(_ => Measure()).Order().ToList();
        Console.WriteLine($"  {Frames} frames of an empty scene: {times[4]:F2} ms (aim: under 50)");
    }

    private static double Measure()
    {
        using var world = new World(new WorldOptions { Scripted = true });
        world.Scenes.Open("Empty", []);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            world.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
