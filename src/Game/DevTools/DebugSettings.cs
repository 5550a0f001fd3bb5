using Newtonsoft.Json;

namespace Zorvel.DevTools;

/// <summary>Keeps the testers' values as JSON beside the player's saved state.</summary>
public sealed class DebugSettings(World world) : IDebugSettings
{
    public T Get<T>(string key, T defaultValue) =>
        world.Storage.Has(key) ? JsonConvert.DeserializeObject<T>(world.Storage.GetText(key)) ?? defaultValue : defaultValue;

    public void Save<T>(T value, string key) => world.Storage.Set(key, JsonConvert.SerializeObject(value));
}
