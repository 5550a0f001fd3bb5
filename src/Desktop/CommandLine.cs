using System.CommandLine;
using System.CommandLine.Invocation;
using System.CommandLine.Parsing;
using System.Globalization;
using Zorvel.Content.Showcases;
using Zorvel.Desktop.Server;
using Zorvel.Framework.Builds;

namespace Zorvel.Desktop;

/// <summary>The options of the program, and what it says about them.</summary>
public sealed class CommandLine
{
    private const int LargestSide = 16384;

    private static readonly string[] Languages = ["en", "de", "es", "ja", "ru"];
    private static readonly string[] Kinds = ["production", "development", "prototype"];

    private readonly Option<string> _save = new("--save")
    {
        HelpName = "DIR", Description = "The folder of saves and settings; else the variable ZORVEL_DATA, or Zorvel among your program data",
    };

    private readonly Option<(int Width, int Height)?> _size = new("--size")
    {
        HelpName = "540x960", Description = "The first size of the window; else as large as the screen has room for", Arity = ArgumentArity.ExactlyOne, CustomParser = ParseSize,
    };

    private readonly Option<string> _language = new("--language")
    {
        HelpName = "CODE", Description = $"{string.Join(", ", Languages)}; else that of the system",
        CustomParser = static given => OneOf(Languages, given.Tokens[0].Value, given),
    };

    private readonly Option<string> _showcase = new("--showcase")
    {
        HelpName = "NAME[:SUBJECT]", Description = "Shows one thing in a known state instead of the game", CustomParser = ParseShowcase,
    };

    private readonly Option<string> _build = new("--build")
    {
        HelpName = "KIND", Description = string.Join(", ", Kinds), CustomParser = static given => OneOf(Kinds, given.Tokens[0].Value, given),
    };

    private readonly Option<bool> _configure = new("--configure")
    {
        Description = "Stops a developers' build at the screen of its overrides",
    };

    private readonly Option<Uri> _server = new("--server")
    {
        HelpName = "URL", Description = "A game server for sign-in, cloud save and mail: https://KEY@HOST:PORT", CustomParser = ParseServer,
    };

    /// <summary>Plays, or answers what was asked instead; gives the program's exit code.</summary>
    public int Run(string[] arguments, Action<LaunchOptions> play, TextWriter output, TextWriter errors)
    {
        var command = new Command("zorvel", "A hero on a rolling tower shoots his way through the undead.")
        {
            _save, _size, _language, _showcase, _build, _configure, _server,
            new System.CommandLine.Help.HelpOption(), new VersionOption { Action = new VersionLine() },
        };
        command.SetAction(parsed => play(OptionsOf(parsed)));
        var asked = command.Parse(arguments);
        try
        {
            return asked.Errors is [var first, ..]
                ? Fail(first.Message)
                : asked.Invoke(new InvocationConfiguration { Output = output, EnableDefaultExceptionHandler = false });
        }
        catch (Exception error) when (error is WindowException or FolderInUseException or BuildSettingsException)
        {
            return Fail(error.Message);
        }

        int Fail(string reason)
        {
            errors.Say(reason);
            return 1;
        }
    }

    private LaunchOptions OptionsOf(ParseResult parsed)
    {
        var usual = new LaunchOptions();
        var size = parsed.GetValue(_size);
        return new LaunchOptions
        {
            DataFolder = parsed.GetValue(_save) ?? usual.DataFolder,
            Width = size?.Width ?? usual.Width,
            Height = size?.Height ?? usual.Height,
            FitsScreen = size == null,
            Language = parsed.GetValue(_language) ?? usual.Language,
            Showcase = parsed.GetValue(_showcase),
            Build = parsed.GetValue(_build) is { } kind ? Enum.Parse<BuildEnvironment>(kind, ignoreCase: true) : null,
            Configure = parsed.GetValue(_configure),
            Server = parsed.GetValue(_server),
        };
    }

    /// <summary>The word as it is known, in whatever case it was given.</summary>
    private static string? OneOf(IEnumerable<string> words, string word, ArgumentResult given)
    {
        var known = words.FirstOrDefault(known => known.Equals(word, StringComparison.OrdinalIgnoreCase));
        if (known == null)
            given.AddError($"{given.Argument.Name}: '{word}' is none of {string.Join(", ", words)}.");
        return known;
    }

    private static string? ParseShowcase(ArgumentResult given)
    {
        var words = given.Tokens[0].Value.Split(':', 2);
        var name = OneOf(Showcase.Names, words[0], given);
        return name == null || words.Length == 1 ? name : $"{name}:{ParseSubjects(name, words[1], given)}";
    }

    private static string ParseSubjects(string showcase, string subjects, ArgumentResult given)
    {
        using var world = new World(new WorldOptions { Content = typeof(Showcase).Assembly });
        var known = Showcase.Find(showcase).SubjectsIn(world).ToList();
        return known is [] ? subjects : string.Join(',', subjects.Split(',').Select(subject => OneOf(known, subject, given)));
    }

    private static Uri? ParseServer(ArgumentResult given)
    {
        if (!Uri.TryCreate(given.Tokens[0].Value, UriKind.Absolute, out var address) || !Network.IsSafe(address))
            given.AddError("--server: only https addresses will do, and http ones on this machine.");
        return address;
    }

    private static (int Width, int Height)? ParseSize(ArgumentResult given)
    {
        var size = given.Tokens[0].Value;
        if (size.Split('x') is [var width, var height] && Side(width, Window.LeastWidth) is { } w && Side(height, Window.LeastHeight) is { } h)
            return (w, h);
        given.AddError($"--size: '{size}' is no size from {Window.LeastWidth}x{Window.LeastHeight} to {LargestSide}x{LargestSide}.");
        return null;
    }

    private static int? Side(string text, int least) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out var side) && side >= least && side <= LargestSide ? side : null;

    private sealed class VersionLine : SynchronousCommandLineAction
    {
        public override int Invoke(ParseResult parseResult)
        {
            parseResult.InvocationConfiguration.Output.WriteLine(BuildSettings.Read(dataFolder: "").Facts().FullInfo);
            return 0;
        }
    }
}

/// <summary>What a player may choose when he starts the program.</summary>
public sealed record LaunchOptions
{
    /// <summary>Saves and settings; a folder of the game's own among the user's program data.</summary>
    public string DataFolder { get; init; } = Environment.GetEnvironmentVariable("ZORVEL_DATA") is { Length: > 0 } folder
        ? folder
        : Path.Combine(Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Zorvel");

    /// <summary>Where the player's identity is kept a second time; games that are played by a script leave nothing there.</summary>
    public string UserFolder { get; init; } = "";

    public int Width { get; init; } = 540;
    public int Height { get; init; } = 960;

    /// <summary>The window opens as large as the screen has room for, whatever size stands here.</summary>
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
