using Zorvel.Progress.Models;

namespace Zorvel.Progress;

public sealed class GameProgress : IGameProgress
{
    public const string Key = "Game";

    private readonly DataStorage<GameModel> _storage;

    public GameProgress(World world) => _storage = new(world.Storage, new(), Key);

    public event Action<GameModel>? OnDataUpdated;

    public GameModel Model => _storage.SerializableData;

    public void SaveData(bool notify)
    {
        _storage.UpdatePrefs();
        if (notify)
            OnDataUpdated?.Invoke(Model);
    }

    public void ClearData() => _storage.SerializableData = new();
}
