using Newtonsoft.Json;

namespace Zorvel.Progress;

/// <summary>A record stored under a key of its own. While there is none that can be read, it is the given one.</summary>
public sealed class DataStorage<T> where T : class
{
    private readonly Storage _storage;
    private readonly string _key;

    public DataStorage(Storage storage, T defaultValue, string key)
    {
        _storage = storage;
        _key = key;
        SerializableData = defaultValue;
        SerializableData = Get();
    }

    public T SerializableData { get; set; }

    public void UpdatePrefs() => _storage.Set(_key, JsonConvert.SerializeObject(SerializableData));

    private T Get()
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(_storage.GetText(_key)) ?? SerializableData;
        }
        catch (JsonException)
        {
            return SerializableData;
        }
    }
}
