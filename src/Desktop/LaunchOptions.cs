using Zorvel.Desktop.Server;
using Zorvel.Framework.Builds;

namespace Zorvel.Desktop;

/// <summary>What a player may choose when he starts the program.</summary>
public sealed record LaunchOptions
{
    /// <summary>Saves and settings; a folder of the game's own among the user's program data.</summary>
    public string DataFolder { get; init; } = Environment.GetEnvironmentVariable("ZORVEL_DATA") is { Length: > 0 } folder
        ? folder
        : Path.Combine(Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Zorvel");

    public int Width { get; init; } = 540;
    public int Height { get; init; } = 960;

    /// <summary>The window opens smaller where the screen has no room for it.</summary>
    public bool FitsScreen { get; init; }

    /// <summary>Shows one thing in a known state instead of the game.</summary>
    public string? Showcase { get; init; }

    /// <summary>Such as "en" or "zh-TW"; the system's if none is given.</summary>
    public string Language { get; init; } = "";

    /// <summary>In place of the kind that the build's settings name; all but production bring the developers' tools along.</summary>
    public BuildEnvironment? Build { get; init; }

    /// <summary>Whether a developers' build stops at its configuration screen before the game starts.</summary>
    public bool Configure { get; init; }

    /// <summary>In place of the game server that the build's settings name; its key may stand before an @.</summary>
    public Uri? Server { get; init; }

    /// <summary>Lets several games share the stand-in that answers where no server is named.</summary>
    public LocalServer? StandIn { get; init; }
}
