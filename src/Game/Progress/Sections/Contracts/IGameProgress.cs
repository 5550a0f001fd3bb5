using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>What the experience panel showed last. It is kept on the device only.</summary>
public interface IGameProgress
{
    event Action<GameModel>? OnDataUpdated;

    GameModel Model { get; }
    void SaveData(bool notify);
    void ClearData();
}
