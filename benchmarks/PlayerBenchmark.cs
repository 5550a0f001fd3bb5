using System.Diagnostics;
using Engine.Tests;

namespace Engine.Benchmarks;

/// <summary>The program that ./play builds, from its start over the home screen into a battle of the last world.</summary>
internal static class PlayerBenchmark
{
    private const string Program = "src/Desktop/bin/play/Zorvel.dll";

    /// <summary>A save of the oldest kind, which names no more than the level.</summary>
    private const string Save = """{ "ClassicLevelIndexKey": 54, "ClassicLevelShowNumKey": 55 }""";

    public static void Run()
    {
        if (!File.Exists(Program))
        {
            Console.WriteLine("  skipped: run this at the root of the repository, after ./play.");
            return;
        }
        var folder = Directory.CreateTempSubdirectory("player-").FullName;
        try
        {
            // The first visit fills the caches.
            Visit(folder);
            Console.Write(Visit(folder));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static string Visit(string folder)
    {
        File.WriteAllText(Path.Combine(folder, "save.json"), Save);
        var start = Companion.Of("dotnet", Program);
        start.RedirectStandardOutput = true;
        start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(PlayerBenchmark).Assembly.Location;
        start.Environment["ZORVEL_DATA"] = folder;
        using var game = Process.Start(start)!;
        var told = game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        return told;
    }
}
