namespace Engine;

/// <summary>
/// Texts and whole numbers by key that outlive the program. A change is seen at once and reaches the disk within a
/// second, in the background; what the game writes while it ends is saved too.
/// </summary>
public sealed class Storage
{
    private const float Patience = 0.5f;

    private readonly World _world;
    private readonly StorageFile? _file;
    private readonly Dictionary<string, object> _values = [];
    private Task? _saving;
    private double? _due;

    internal Storage(World world)
    {
        _world = world;
        if (world.DataFolder.Path == "")
            return;
        _file = new StorageFile(world.DataFolder.PathTo("save.json"));
        try
        {
            _values = _file.Read();
        }
        catch (Exception error)
        {
            _world.Log.Error($"The saved values could not be read and are kept as {_file.SetAside()}", error);
        }
    }

    public string GetText(string key, string missing = "") => _values.GetValueOrDefault(key) as string ?? missing;

    public int GetInt(string key, int missing = 0) => _values.GetValueOrDefault(key) as int? ?? missing;

    public bool Has(string key) => _values.ContainsKey(key);

    public void Set(string key, string value)
    {
        _values[key] = value;
        Plan();
    }

    public void Set(string key, int value)
    {
        _values[key] = value;
        Plan();
    }

    public void Delete(string key)
    {
        if (_values.Remove(key))
            Plan();
    }

    public void DeleteAll()
    {
        _values.Clear();
        Plan();
    }

    /// <summary>Saves changes in this frame instead of a little later.</summary>
    public void Save()
    {
        if (_due != null)
            _due = 0;
    }

    internal void Advance()
    {
        if (_saving is { IsCompleted: true })
            FinishSaving();
        if (_saving != null || _due == null || _due > _world.Clock.ExactRealTime)
            return;
        StartSaving();
        // A script must find the same save however fast the machine is.
        if (_world.Options.Scripted)
            FinishSaving();
    }

    /// <summary>Saves what is left; the program may end afterwards.</summary>
    internal void Close()
    {
        FinishSaving();
        if (_due == null)
            return;
        StartSaving();
        FinishSaving();
    }

    private void Plan()
    {
        if (_file != null)
            _due ??= _world.Clock.ExactRealTime + Patience;
    }

    private void StartSaving()
    {
        _due = null;
        var values = _values.ToArray();
        _saving = Task.Run(() => _file!.Write(values));
    }

    private void FinishSaving()
    {
        try
        {
            _saving?.Wait();
        }
        catch (AggregateException error)
        {
            _world.Log.Error("Saving failed and will be tried again", error.InnerException);
            Plan();
        }
        _saving = null;
    }
}
