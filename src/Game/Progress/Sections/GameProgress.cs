using Newtonsoft.Json;

namespace Zorvel.Progress;

/// <summary>What the experience panel showed last. It is kept on the device only.</summary>
public sealed class GameProgress(World world)
{
    public const string Key = "Game";

    private readonly DataStorage<GameModel> _storage = new(world.Storage, new(), Key);

    public GameModel Model => _storage.SerializableData;

    public void SaveData() => _storage.UpdatePrefs();
}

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

/// <summary>What the experience panel showed last; it never leaves the device.</summary>
public sealed class GameModel
{
    public int ProfileExpLevelShown;
    public int ProfileExpCurrentExp;
    public int ProfileExpGoalExp;
}
