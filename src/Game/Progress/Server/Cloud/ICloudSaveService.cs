using Nakama;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>Keeps a copy of the sections on the game's server. As a source it gives what was fetched last.</summary>
public interface ICloudSaveService : ISectionSource
{
    bool HasCachedProgress { get; }

    IReadOnlyDictionary<ProgressType, StorageObjectModel> CachedProgress { get; }

    /// <summary>Fetches the player's sections.</summary>
    Task CacheProgress();

    /// <summary>Sends all sections if any has changed, unless the cloud has come further than this device.</summary>
    Task SaveProgress();

    /// <summary>The sections of any account. A failure is thrown.</summary>
    Task<ISectionSource> LoadProgress(IClient client, ISession session);
}
