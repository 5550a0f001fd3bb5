using System.Globalization;
using Zorvel.Framework.Builds;

namespace Zorvel.Playtest;

/// <summary>What the command line asks for.</summary>
internal sealed record Options
{
    public string Script { get; init; } = "";
    public string PictureFolder { get; init; } = "out";
    public string? SaveFolder { get; init; }
    public int Width { get; init; } = 540;
    public int Height { get; init; } = 960;
    public int? Seed { get; init; }
    public string Language { get; init; } = "";
    public BuildEnvironment Build { get; init; } = BuildEnvironment.Production;

    /// <summary>No sound is made ready or mixed, which is quicker.</summary>
    public bool IsSilent { get; init; }

    /// <summary>How many frames every load and request takes.</summary>
    public int LoadFrames { get; init; } = 1;

    /// <summary>So many random steps in place of a script.</summary>
    public int MonkeySteps { get; init; }

    /// <summary>Recipes and tunes to measure in place of playing.</summary>
    public IReadOnlyList<string> Measured { get; init; } = [];

    /// <summary>Where the monkey begins.</summary>
    public int Level { get; init; } = 1;

    /// <summary>The first line to run, after the program ended and was started again.</summary>
    public int FromLine { get; init; }

    /// <summary>Game seconds that have passed before this start.</summary>
    public double Elapsed { get; init; }

    /// <summary>Where a started program leaves word of how to go on.</summary>
    public string? HandoverFile { get; init; }

    public static Options Parse(string[] arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Length; i++)
        {
            options = arguments[i] switch
            {
                "--out" => options with { PictureFolder = Next() },
                "--save" => options with { SaveFolder = Next() },
                "--seed" => options with { Seed = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--language" => options with { Language = Next() },
                "--build" => options with { Build = Enum.Parse<BuildEnvironment>(Next(), ignoreCase: true) },
                "--size" => options.WithSize(Next()),
                "--silent" => options with { IsSilent = true },
                "--slow" => options with { LoadFrames = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--monkey" => options with { MonkeySteps = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--measure" => options with { Measured = Rest() },
                "--level" => options with { Level = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--from" => options with { FromLine = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--elapsed" => options with { Elapsed = double.Parse(Next(), CultureInfo.InvariantCulture) },
                "--handover" => options with { HandoverFile = Next() },
                var option when option.StartsWith('-') => throw new ScriptException($"There is no option {option}."),
                var script => options with { Script = script },
            };

            string Next() => ++i < arguments.Length
                ? arguments[i]
                : throw new ScriptException($"{arguments[i - 1]} needs a value.");

            string[] Rest()
            {
                var rest = arguments[(i + 1)..];
                i = arguments.Length;
                return rest;
            }
        }
        return options is { Script: "", MonkeySteps: 0, Measured: [] } ? throw new ScriptException("Name a script to play.") : options;
    }

    private Options WithSize(string size) =>
        size.Split('x') is [var width, var height]
        && int.TryParse(width, out var w) && int.TryParse(height, out var h) && w > 0 && h > 0
            ? this with { Width = w, Height = h }
            : throw new ScriptException($"{size} is no size such as 540x960.");
}
