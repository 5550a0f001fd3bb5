using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Config.Overrides;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config.Sources;

/// <summary>The configuration of prototype builds: from a text that they carry, without sign-in, mail, cloud and experience.</summary>
public sealed class LocalConfigService(World world)
    : ConfigSource(world, () => LocalConfigProvider.Instance.GameSettings ?? new VexoKitGameConfig())
{
    private readonly AppConfig _app = new() { MinSupportedVersion = "1.0.0", SoftUpdateVersions = ["1.0.0"], AppUpdateGemsReward = 100 };

    public override bool DebugEnabled => true;

    public override bool IsOn(string key, int value) =>
        key is not (PrefsKey.AUTHORIZATION_ENABLED or PrefsKey.LETTER_ENABLED or PrefsKey.STORAGE_ENABLED or PrefsKey.EXP_ENABLED)
        && base.IsOn(key, value);

    public override T Read<T>() => _app as T ?? base.Read<T>();
}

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
