using Newtonsoft.Json;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Local;

namespace Zorvel.Progress;

/// <summary>A section that older versions of the game stored as separate values.</summary>
public abstract class MigratedSection<TModel>(ProgressType progressType, World world) : ProgressSection<TModel>(progressType)
    where TModel : class, IModelProgress, new()
{
    protected abstract ref bool IsMigration { get; }

    /// <summary>What the log calls the old values.</summary>
    protected virtual string OldName => ProgressType.ToString();

    public sealed override bool MigrationData()
    {
        if (IsMigration)
            return false;
        var old = new OldSave(world.Storage);
        MoveIn(old);
        Log.Migration.Debug("{0} progress successfully migrated to => {1}", OldName, ProgressType);
        IsMigration = true;
        Save();
        // Only what has been saved anew may go.
        old.DeleteTaken();
        return old.WasFound;
    }

    protected abstract void MoveIn(OldSave old);
}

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
