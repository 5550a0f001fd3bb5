using System.Diagnostics;
using Zorvel.Content.Showcases;
using Zorvel.Content.Sounds;

namespace Engine.Benchmarks;

/// <summary>A frame with a hundred enemies that press against a tower, without a window.</summary>
internal static class CrowdBenchmark
{
    private const int Size = 100;
    private const int Frames = 600;

    public static void Run()
    {
        using var world = new World(new WorldOptions
        {
            Scripted = true, Seed = 1, Content = typeof(Showcase).Assembly, MixerGroups = SoundGroups.All,
        });
        world.Scenes.Open("Crowd", new Hundred().Build(world));
        var crowd = world.Scenes.Find<ShownCrowd>()!;
        while (crowd.Count < Size)
            world.Frame();

        var times = new List<double>();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            world.Frame();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        var bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
        times.Sort();
        Console.WriteLine($"  {Size} enemies: {times[Frames / 2]:F2} ms a frame, {bytes:F0} bytes (aim: under 4 ms and 2000 bytes)");
    }

    private sealed class Hundred : CrowdShowcase
    {
        protected override int Size => CrowdBenchmark.Size;
    }
}
