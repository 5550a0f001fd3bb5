using Zorvel.Progress.Models;

namespace Zorvel.Progress.Server;

/// <summary>Keeps a copy of the sections on the game's server.</summary>
public interface ICloudSaveService
{
    bool HasCachedProgress { get; }
    IReadOnlyDictionary<ProgressType, StorageObjectModel> CachedProgress { get; }

    /// <summary>Fetches the player's sections.</summary>
    Task CacheProgress();

    /// <summary>Sends the sections that have changed.</summary>
    Task SaveProgress();

    T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress;
}
