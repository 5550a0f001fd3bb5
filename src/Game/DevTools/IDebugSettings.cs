namespace Zorvel.DevTools;

/// <summary>The switches and values that testers set.</summary>
public interface IDebugSettings
{
    T Get<T>(string key, T defaultValue);

    void Save<T>(T value, string key);
}
