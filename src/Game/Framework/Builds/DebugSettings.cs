using Newtonsoft.Json;

namespace Zorvel.Framework.Builds;

/// <summary>Keeps the testers' values as JSON beside the player's saved state.</summary>
public sealed class DebugSettings(World world) : IDebugSettings
{
    /// <summary>A damaged value counts as none.</summary>
    public T Get<T>(string key, T defaultValue)
    {
        try
        {
            return world.Storage.Has(key) ? JsonConvert.DeserializeObject<T>(world.Storage.GetText(key)) ?? defaultValue : defaultValue;
        }
        catch (JsonException)
        {
            return defaultValue;
        }
    }

    public void Save<T>(T value, string key) => world.Storage.Set(key, JsonConvert.SerializeObject(value));
}

/// <summary>The switches and values that testers set.</summary>
public interface IDebugSettings
{
    T Get<T>(string key, T defaultValue);

    void Save<T>(T value, string key);
}

/// <summary>The keys of the testers' settings.</summary>
public static class DebugConst
{
    public const string CONSOLE_KEY = "debug_console_key";
    public const string ADS_STATE_KEY = "debug_ads_state_key";
    public const string ANALYTICS_KEY = "debug_analytics_key";
    public const string LEVEL_SEQUENCE_KEY = "debug_level_sequence_key";
    public const string BATTLE_SUMMARY_KEY = "debug_battle_summary_key";
    public const string SPAWN_DELAY_KEY = "debug_spawn_delay_key";
    public const string SPAWN_DELAY_VALUE = "debug_spawn_delay_value";
}
