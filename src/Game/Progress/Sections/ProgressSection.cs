using Zorvel.Framework.Logging;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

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
