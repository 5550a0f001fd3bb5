using Zorvel.Progress.Models;

namespace Zorvel.Progress.Server;

/// <summary>The cloud as it is without a connection: nothing comes from it, and changes stay pending.</summary>
public sealed class CloudSaveService : ICloudSaveService
{
    public bool HasCachedProgress => false;

    public IReadOnlyDictionary<ProgressType, StorageObjectModel> CachedProgress { get; } =
        new Dictionary<ProgressType, StorageObjectModel>();

    public Task CacheProgress() => Task.CompletedTask;

    public Task SaveProgress() => Task.CompletedTask;

    public T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress => null;
}
