using Newtonsoft.Json;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>The sections of one account, as they were read from the server.</summary>
public sealed class CloudCopy(IReadOnlyDictionary<ProgressType, StorageObjectModel> sections) : ISectionSource
{
    public T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress =>
        sections.TryGetValue(progressType, out var stored) ? JsonConvert.DeserializeObject<T>(stored.ObjectJson, SerializationSettings.Reading) : null;
}
