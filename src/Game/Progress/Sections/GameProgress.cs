using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>What the experience panel showed last. It is kept on the device only.</summary>
public sealed class GameProgress(World world)
{
    public const string Key = "Game";

    private readonly DataStorage<GameModel> _storage = new(world.Storage, new(), Key);

    public GameModel Model => _storage.SerializableData;

    public void SaveData() => _storage.UpdatePrefs();
}
