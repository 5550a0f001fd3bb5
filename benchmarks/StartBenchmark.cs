using System.Diagnostics;
using System.IO.MemoryMappedFiles;
using Engine.Tests;

namespace Engine.Benchmarks;

/// <summary>From ./play to the first picture on a virtual screen.</summary>
internal static class StartBenchmark
{
    private const string Program = "./play";
    private const int Width = 540;
    private const int Height = 960;
    private const int PictureSize = Width * Height * 4;
    private const int Rounds = 9;

    // A black screen and a plain background have fewer.
    private const int ColorsOfAPicture = 100;

    public static void Run()
    {
        if (!File.Exists(Program))
        {
            Console.WriteLine("  skipped: run this at the root of the repository.");
            return;
        }
        // Builds the program if anything has changed.
        Process.Start(Program, "--version").WaitForExit();
        var folder = Directory.CreateTempSubdirectory("start-").FullName;
        try
        {
            // The first start fills the cache of drawings.
            Measure(folder);
            var times = Enumerable.Range(0, Rounds).Select(_ => Measure(folder)).Order().ToList();
            Console.WriteLine($"  first picture: {times[Rounds / 2]:F2} s, the quickest {times[0]:F2} s (aim: under 1)");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static double Measure(string folder)
    {
        using var screen = new VirtualScreen(Width, Height, folder);
        using var memory = MemoryMappedFile.CreateFromFile(Path.Combine(folder, "Xvfb_screen0"), FileMode.Open);
        using var pixels = memory.CreateViewAccessor();
        var start = new ProcessStartInfo(Program, ["--size", $"{Width}x{Height}", "--save", Path.Combine(folder, "save")]) { RedirectStandardError = true };
        start.Environment["DISPLAY"] = screen.Display;

        var watch = Stopwatch.StartNew();
        using var game = Process.Start(start)!;
        game.ErrorDataReceived += static (_, _) => { };
        game.BeginErrorReadLine();
        try
        {
            while (!ShowsPicture(pixels))
            {
                if (game.HasExited)
                    throw new InvalidOperationException("The game ended before it showed anything.");
                Thread.Sleep(2);
            }
            return watch.Elapsed.TotalSeconds;
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
        }
    }

    /// <summary>The screen's memory ends with its pixels; every hundredth or so will do.</summary>
    private static bool ShowsPicture(MemoryMappedViewAccessor screen)
    {
        var colors = new HashSet<int>();
        for (var i = screen.Capacity - PictureSize; i < screen.Capacity; i += 4 * 97)
            colors.Add(screen.ReadInt32(i));
        return colors.Count > ColorsOfAPicture;
    }
}
