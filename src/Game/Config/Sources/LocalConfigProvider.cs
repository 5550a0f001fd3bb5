using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config.Sources;

/// <summary>Reads the settings that a prototype build carries as a text of its own.</summary>
public sealed class LocalConfigProvider
{
    /// <summary>None until a text was read.</summary>
    public VexoKitGameConfig? GameSettings { get; private set; }

    public static LocalConfigProvider Instance => World.Current.Shared(static _ => new LocalConfigProvider());

    /// <summary>Completes in any case, so that the game starts.</summary>
    public async Task Initialize()
    {
        var world = World.Current;
        var name = $"vexokit_{VexoKitApp.Instance.AppKey}_{world.Options.Version}";
        try
        {
            GameSettings = await world.Workers.Run(() => Read(world.Resources.Need<string>(name)));
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            Log.Config.Error($"Local config is null: => {name}");
        }
    }

    private static VexoKitGameConfig? Read(string text) => JObject.Parse(text)["game_settings"]?.ToObject<VexoKitGameConfig>();
}
