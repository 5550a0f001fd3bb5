using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Config.Tables;
using Zorvel.DevTools;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Vexo;

namespace Zorvel.Desktop;

/// <summary>What differs between builds of the game: the shipped file, and over it the one in the data folder.</summary>
public sealed record BuildSettings
{
    public const string FileName = "build_settings.json";

    private static readonly JsonMergeSettings Overriding = new()
    {
        MergeArrayHandling = MergeArrayHandling.Replace, PropertyNameComparison = StringComparison.OrdinalIgnoreCase,
    };

    private static readonly JsonSerializerSettings Strict = new() { MissingMemberHandling = MissingMemberHandling.Error };

    public required BuildEnvironment Kind { get; init; }
    public required string Version { get; init; }
    public required string VersionCode { get; init; }
    public required VexoKitApp Publisher { get; init; }
    public required SpreadsheetConfig Spreadsheets { get; init; }
    public required List<ServerData> Servers { get; init; }
    public required ChatConfig Chat { get; init; }
    public required Dictionary<BuildEnvironment, LoggingConfig> Logging { get; init; }

    public bool NamesServer => ServerConfig.ServerData().Host != "";

    private ServerConfig ServerConfig => new(Servers) { Environment = Kind };

    /// <exception cref="BuildSettingsException">The folder's file cannot be read, or names something that is no setting.</exception>
    public static BuildSettings Read(string dataFolder)
    {
        using var shipped = new StreamReader(typeof(BuildSettings).Assembly.GetManifestResourceStream(FileName)!);
        var settings = JObject.Parse(shipped.ReadToEnd());
        var own = Path.Combine(dataFolder, FileName);
        try
        {
            if (dataFolder != "" && File.Exists(own))
            {
                var changes = JObject.Parse(File.ReadAllText(own));
                // Once merged, they no longer know their lines.
                Convert(changes);
                ForbidGaps(changes);
                settings.Merge(changes, Overriding);
            }
            return Convert(settings);
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            throw new BuildSettingsException($"{own} cannot be read: {error.Message}", error);
        }
    }

    /// <summary>The same with one server, whatever the kind of build.</summary>
    public BuildSettings With(ServerData server) =>
        this with { Servers = [server with { Environment = BuildEnvironment.None }] };

    /// <summary>An address without a key keeps that of the settings.</summary>
    public BuildSettings With(Uri server) => With(new ServerData
    {
        Scheme = server.Scheme, Host = server.Host, Port = server.Port,
        ServerKey = server.UserInfo == "" ? ServerConfig.ServerData().ServerKey : Uri.UnescapeDataString(server.UserInfo),
    });

    /// <summary>Puts each setting where the game looks for it.</summary>
    public void AddTo(World world, bool showsConfiguration)
    {
        var resources = world.Resources;
        resources.Add("Builds/BuildEnvironmentConfig", () => new BuildEnvironmentConfig { BuildEnvironment = Kind, ShowConfiguration = showsConfiguration });
        resources.Add("Builds/BuildInfoConfig", Facts);
        resources.Add("Builds/ChatConfig", () => Chat);
        resources.Add("Builds/ServerConfig", () => ServerConfig);
        resources.Add("Builds/SpreadsheetConfig", () => Spreadsheets);
        resources.Add("Builds/VexoKitApp", () => OwnPages.FillIn(Publisher));
        resources.Add("Logging/LoggingConfig", () => Logging.GetValueOrDefault(Kind) ?? new LoggingConfig());
        resources.Add($"vexokit_{Publisher.AppKey}_{Version}", () => Json.Write(new { game_settings = VexoKitGameConfig.Shipped(world) }));
    }

    public BuildInfoConfig Facts()
    {
        // A change may touch any of the program's files.
        var time = $"{new DirectoryInfo(AppContext.BaseDirectory).EnumerateFiles("*.dll").Max(static file => file.LastWriteTimeUtc):yyyy-MM-dd HH:mm} UTC";
        return new BuildInfoConfig
        {
            FullInfo = $"Zorvel {Version} ({VersionCode}), {Kind}, built {time}",
            BuildAppVersion = Version,
            BuildVersionCode = VersionCode,
            BuildCredentialType = $"{Kind}",
            BuildTime = time,
        };
    }

    /// <summary>A comma too many leaves one in a list, which would end the program later.</summary>
    private static void ForbidGaps(JObject settings)
    {
        if (settings.Descendants().FirstOrDefault(static token => token is { Type: JTokenType.Undefined or JTokenType.Null, Parent: JArray }) is { } gap)
            throw new JsonException($"Nothing stands at '{gap.Path}', line {((IJsonLineInfo)gap).LineNumber}.");
    }

    private static BuildSettings Convert(JObject settings) => settings.ToObject<BuildSettings>(JsonSerializer.Create(Strict))!;
}

/// <summary>The message names the file, the place in it and what is wrong there.</summary>
public sealed class BuildSettingsException(string message, Exception cause) : Exception(message, cause);
