using System.Diagnostics;
using System.Globalization;
using Engine.Tests;

namespace Zorvel.Playtest;

/// <summary>
/// Starts the program that plays, on a virtual screen where the script takes pictures, and starts it again
/// on the same save when the script ended or killed it.
/// </summary>
internal sealed class Supervisor(Options options, IReadOnlyList<Step> steps)
{
    public int Run()
    {
        using var screen = steps.Any(step => step.TakesPicture) ? new VirtualScreen(options.Width, options.Height) : null;
        var handover = Path.GetTempFileName();
        var save = options.SaveFolder ?? Directory.CreateTempSubdirectory("playtest-").FullName;
        try
        {
            var next = new Handover(options.FromLine, options.Elapsed);
            while (true)
            {
                var exit = Play(next, handover, save, screen);
                if (Handover.Take(handover) is not { } after)
                    return exit;
                next = after;
            }
        }
        finally
        {
            File.Delete(handover);
            if (options.SaveFolder == null)
                Directory.Delete(save, recursive: true);
        }
    }

    private int Play(Handover from, string handover, string save, VirtualScreen? screen)
    {
        string[] arguments =
        [
            "--out", options.PictureFolder, "--save", save, "--size", $"{options.Width}x{options.Height}",
            "--from", from.Line.ToString(CultureInfo.InvariantCulture),
            "--elapsed", from.Elapsed.ToString(CultureInfo.InvariantCulture),
            "--slow", options.LoadFrames.ToString(CultureInfo.InvariantCulture),
            "--handover", handover, "--build", options.Build.ToString(),
            .. options.Language == "" ? [] : new[] { "--language", options.Language },
            .. options.Seed is { } seed ? new[] { "--seed", seed.ToString(CultureInfo.InvariantCulture) } : [],
            .. options.IsSilent ? ["--silent"] : Array.Empty<string>(),
            options.Script,
        ];
        var start = Companion.Of("dotnet", [typeof(Supervisor).Assembly.Location, .. arguments]);
        if (screen != null)
            start.Environment["DISPLAY"] = screen.Display;
        using var process = Process.Start(start)!;
        process.WaitForExit();
        return process.ExitCode;
    }
}
