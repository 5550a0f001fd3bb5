using Newtonsoft.Json;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Local;

namespace Zorvel.Progress;

/// <summary>
/// The separate values of an older save. A text that cannot be read is left where it is and costs no other value.
/// </summary>
public sealed class OldSave(Storage storage)
{
    private readonly List<string> _taken = [];

    /// <summary>Whether any value was there to be moved.</summary>
    public bool WasFound { get; private set; }

    public int? Number(string key)
    {
        if (!storage.Has(key))
            return null;
        Take(key);
        return storage.GetInt(key);
    }

    public T? Record<T>(string key) where T : class
    {
        if (!storage.Has(key))
            return null;
        try
        {
            var record = JsonConvert.DeserializeObject<T>(storage.GetText(key), SerializationSettings.Reading);
            Take(key);
            return record;
        }
        catch (JsonException error)
        {
            Log.Migration.Error($"The old value {key} cannot be read and stays where it is:", error);
            return null;
        }
    }

    /// <summary>Lets go of a value that means nothing any more.</summary>
    public void Drop(string key) => _taken.Add(key);

    internal void DeleteTaken() => _taken.ForEach(storage.Delete);

    private void Take(string key)
    {
        _taken.Add(key);
        WasFound = true;
    }
}
