using Zorvel.Framework.Logging;

namespace Zorvel.Progress;

/// <summary>A section of the player's saved state. Whoever changes its model in place calls <see cref="SaveData"/>.</summary>
public interface IPersistent
{
    /// <summary>Raised with the model whenever it is to be saved.</summary>
    event Action<object>? OnDataUpdated;

    ProgressType ProgressType { get; }

    object GetData();

    void SetData(object data, bool notify);

    /// <summary>Moves the values of an older save into the model, once; tells whether there were any.</summary>
    bool MigrationData();

    void SaveData(bool notify);
}

/// <summary>Marks the records that are stored as a section: their fields, in this order, are the form of every save.</summary>
public interface IModelProgress;

/// <summary>What all sections share: they own one model and announce when it is to be saved.</summary>
public abstract class ProgressSection<TModel>(ProgressType progressType) : IPersistent
    where TModel : class, IModelProgress, new()
{
    public event Action<object>? OnDataUpdated;

    public ProgressType ProgressType => progressType;

    public TModel Model { get; private set; } = new();

    public object GetData() => Model;

    public void SetData(object data, bool notify)
    {
        Model = (TModel)data;
        try
        {
            AfterSet(notify);
        }
        catch (Exception error)
        {
            Log.Progress.Error($"[{GetType().FullName}] Error while trying to SetData: {error}");
        }
    }

    public virtual bool MigrationData() => false;

    public virtual void SaveData(bool notify)
    {
        if (notify)
            OnDataUpdated?.Invoke(Model);
    }

    protected virtual void AfterSet(bool notify) => SaveData(notify);

    protected void Save() => SaveData(true);

    protected void Save<T>(ref T field, T value)
    {
        field = value;
        Save();
    }
}

internal static class ListExtensions
{
    public static T FindOrAdd<T>(this List<T> list, Predicate<T> isWanted, Func<T> make) where T : class
    {
        if (list.Find(isWanted) is { } known)
            return known;
        list.Add(make());
        return list[^1];
    }
}
