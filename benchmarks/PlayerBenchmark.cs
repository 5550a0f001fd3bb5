using System.Diagnostics;
using Engine.Tests;

namespace Engine.Benchmarks;

/// <summary>The program as a player starts it, from ./play over the home screen into a battle. In each level, another world comes next.</summary>
internal static class PlayerBenchmark
{
    private const string Program = "./play";

    private static readonly int[] Levels = [5, 55];

    public static void Run()
    {
        if (!File.Exists(Program))
        {
            Console.WriteLine("  skipped: run this at the root of the repository.");
            return;
        }
        // Builds the program if anything has changed.
        Process.Start(Program, "--version").WaitForExit();
        var folder = Directory.CreateTempSubdirectory("player-").FullName;
        try
        {
            foreach (var level in Levels)
            {
                Console.Write($"  level {level}, with empty caches:\n{Visit(folder, level)}");
                Console.Write($"  level {level}:\n{Visit(folder, level)}");
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static string Visit(string folder, int level)
    {
        // A save of the oldest kind names no more than the level.
        File.WriteAllText(Path.Combine(folder, "save.json"), $$"""{ "ClassicLevelIndexKey": {{level - 1}}, "ClassicLevelShowNumKey": {{level}} }""");
        var start = Companion.Of(Program);
        start.RedirectStandardOutput = true;
        start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(PlayerBenchmark).Assembly.Location;
        start.Environment["ZORVEL_DATA"] = folder;
        start.Environment["XDG_CONFIG_HOME"] = Path.Combine(folder, "user");
        // A driver without a graphics card keeps its compiled shaders here.
        start.Environment["MESA_SHADER_CACHE_DIR"] = Path.Combine(folder, "shaders");
        using var game = Process.Start(start)!;
        var told = game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        return told;
    }
}
