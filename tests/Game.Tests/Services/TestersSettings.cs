/*
 * Keeps settings in a dictionary in memory, so a key that was never saved yields the caller's
 * default.
 */
using Zorvel.Framework.Builds;

namespace Zorvel.Tests.Services;

public sealed class TestersSettings : IDebugSettings
{
    private readonly Dictionary<string, object> _values = [];

    public T Get<T>(string key, T defaultValue) => _values.TryGetValue(key, out var value) ? (T)value : defaultValue;

    public void Save<T>(T value, string key) => _values[key] = value!;
}
