using System.Globalization;
using Zorvel.Framework.Builds;

namespace Zorvel.Desktop;

/// <summary>What a player may choose when he starts the program.</summary>
public sealed record LaunchOptions
{
    /// <summary>Saves and settings; a folder of the game's own among the user's program data.</summary>
    public string DataFolder { get; init; } = Environment.GetEnvironmentVariable("ZORVEL_DATA") is { Length: > 0 } folder
        ? folder
        : Path.Combine(Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Zorvel");

    public int Width { get; init; } = 540;
    public int Height { get; init; } = 960;

    /// <summary>Shows one thing in a known state instead of the game.</summary>
    public string? Showcase { get; init; }

    /// <summary>Such as "en" or "zh-TW"; the system's if none is given.</summary>
    public string Language { get; init; } = "";

    /// <summary>Other kinds than production bring the developers' tools along.</summary>
    public BuildEnvironment Build { get; init; } = BuildEnvironment.Production;

    /// <summary>Whether a developers' build stops at its configuration screen before the game starts.</summary>
    public bool Configure { get; init; }

    public static LaunchOptions Parse(string[] arguments)
    {
        var options = new LaunchOptions();
        for (var i = 0; i < arguments.Length; i += 2)
        {
            var value = i + 1 < arguments.Length
                ? arguments[i + 1]
                : throw new ArgumentException($"{arguments[i]} needs a value.");
            options = arguments[i] switch
            {
                "--save" => options with { DataFolder = value },
                "--showcase" => options with { Showcase = value },
                "--size" => options.WithSize(value),
                "--language" => options with { Language = value },
                "--build" => options with { Build = Enum.Parse<BuildEnvironment>(value, ignoreCase: true) },
                "--configure" => options with { Configure = value == "yes" },
                _ => throw new ArgumentException($"There is no option {arguments[i]}. Known: --save DIR, --size 540x960, --showcase NAME, --language CODE, --build KIND, --configure yes."),
            };
        }
        return options;
    }

    private LaunchOptions WithSize(string size) =>
        size.Split('x') is [var width, var height]
        && int.TryParse(width, CultureInfo.InvariantCulture, out var w)
        && int.TryParse(height, CultureInfo.InvariantCulture, out var h) && w > 0 && h > 0
            ? this with { Width = w, Height = h }
            : throw new ArgumentException($"{size} is no size such as 540x960.");
}
