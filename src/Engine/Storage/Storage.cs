namespace Engine;

/// <summary>
/// Texts and whole numbers by key that outlive the program. A change is seen at once and reaches the disk within a
/// second, in the background; what the game writes while it ends is saved too. A spare file holds the same values, for
/// the day on which the first is damaged.
/// </summary>
public sealed class Storage
{
    private const float Patience = 0.5f;

    private readonly World _world;
    private readonly StorageFile? _file;
    private readonly StorageFile? _spareFile;
    private readonly Dictionary<string, object> _values = [];
    private readonly Dictionary<string, object> _lastGood = [];
    private Task? _saving;
    private double? _due;
    private bool _isFailing;
    private bool _isSealed;
    private long _changes;
    private long _savingChanges;
    private long _savedChanges;

    internal Storage(World world)
    {
        _world = world;
        if (world.DataFolder.Path == "")
            return;
        _file = new StorageFile(world.DataFolder.PathTo("save.json"));
        _spareFile = new StorageFile(world.DataFolder.PathTo("save.spare.json"));
        _lastGood = TryRead(_spareFile) ?? [];
        // Cleaners and synchronised folders take files away.
        var values = _file.Exists || !_spareFile.Exists ? TryRead(_file) : null;
        _values = values ?? new(_lastGood);
        if (values != null)
            return;
        Damage = _lastGood.Count > 0 ? StorageDamage.WentBack : StorageDamage.Lost;
        Plan();
    }

    public StorageDamage Damage { get; }

    /// <summary>At every try to save that fails; they go on until one succeeds.</summary>
    public event Action? Failed;

    /// <summary>A text as the spare file had it when the game started.</summary>
    public string? LastGoodText(string key) => _lastGood.GetValueOrDefault(key) as string;

    public string GetText(string key, string missing = "") => _values.GetValueOrDefault(key) as string ?? missing;

    public int GetInt(string key, int missing = 0) => _values.GetValueOrDefault(key) as int? ?? missing;

    public bool Has(string key) => _values.ContainsKey(key);

    public void Set(string key, string value)
    {
        ArgumentNullException.ThrowIfNull(value);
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

    /// <summary>Saves what there is now, for the last time: no later change reaches the disk.</summary>
    public void Seal()
    {
        Close();
        (_isSealed, _due) = (true, null);
    }

    /// <summary>Ends when all that was set so far is on the disk.</summary>
    public async Task WaitUntilSaved()
    {
        Save();
        var changes = _changes;
        await _world.Waits.Until(() => _savedChanges >= changes);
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
        if (_file == null || _isSealed)
            return;
        _changes++;
        _due ??= _world.Clock.ExactRealTime + Patience;
    }

    private void StartSaving()
    {
        (_due, _savingChanges) = (null, _changes);
        var values = _values.ToArray();
        _saving = Task.Run(() =>
        {
            _file!.Write(values);
            _spareFile!.Write(values);
        });
    }

    private void FinishSaving()
    {
        if (_saving is not { } saving)
            return;
        _saving = null;
        try
        {
            saving.Wait();
            (_isFailing, _savedChanges) = (false, _savingChanges);
        }
        catch (AggregateException error)
        {
            if (!_isFailing)
                _world.Log.Error($"Saving failed and will be tried again: {error.InnerException!.Message}");
            _isFailing = true;
            Plan();
            Failed?.Invoke();
        }
    }

    private Dictionary<string, object>? TryRead(StorageFile file)
    {
        try
        {
            return file.Read();
        }
        catch (Exception error)
        {
            _world.Log.Error($"{file} cannot be read", error);
            _world.Log.Guard(file, static damaged => damaged.KeepCopy());
            return null;
        }
    }
}

/// <summary>What had happened to the saved values when the game started.</summary>
public enum StorageDamage
{
    None,

    /// <summary>Their file could not be read, and the last good one took its place.</summary>
    WentBack,

    /// <summary>No file could be read.</summary>
    Lost,
}
