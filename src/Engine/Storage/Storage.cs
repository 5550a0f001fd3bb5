namespace Engine;

/// <summary>
/// Texts and whole numbers by key that outlive the program. A change is seen at once and reaches the disk within a
/// second, in the background; what the game writes while it ends is saved too.
/// </summary>
public sealed class Storage
{
    private const string FileName = "save.json";
    private const float Patience = 0.5f;

    private readonly World _world;
    private readonly SparedFile? _file;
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
        _file = world.DataFolder.FileOf(FileName, static text => StoredValues.Read(text) != null);
        if (_file == null)
            return;
        var condition = _file.Read();
        _lastGood = _file.SpareText is { } spare ? StoredValues.Read(spare) ?? StoredValues.Rescue(spare) : [];
        _values = _file.Text is { } text ? StoredValues.Read(text)! : RescueAll(_file);
        if (condition == FileCondition.Whole)
            return;
        Damage = condition switch
        {
            FileCondition.WentBack => StorageDamage.WentBack,
            FileCondition.Damaged => _values.Count > 0 ? StorageDamage.Mended : StorageDamage.Lost,
            _ => StorageDamage.None,
        };
        if (condition != FileCondition.Absent)
            world.Log.Error($"{world.DataFolder.PathTo(FileName)} is {condition}");
        Plan();
    }

    public StorageDamage Damage { get; }

    /// <summary>At every try to save that fails; they go on until one succeeds.</summary>
    public event Action<Exception>? Failed;

    /// <summary>Tells after a save where the one lies that another program had put in its place while the game ran.</summary>
    public event Action<string>? SetAside;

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
        _saving = Task.Run(() => _file!.Write(StoredValues.TextOf(values)));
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
            if (_file!.SetAside is { } place)
                SetAside?.Invoke(place);
        }
        catch (AggregateException error)
        {
            if (!_isFailing)
                _world.Log.Error($"Saving failed and will be tried again: {error.InnerException!.Message}");
            _isFailing = true;
            Plan();
            Failed?.Invoke(error.InnerException!);
        }
    }

    /// <summary>What one copy lacks comes from the other.</summary>
    private static Dictionary<string, object> RescueAll(SparedFile file)
    {
        var values = new Dictionary<string, object>();
        foreach (var (key, value) in file.Remains.SelectMany(StoredValues.Rescue))
            values.TryAdd(key, value);
        return values;
    }
}

/// <summary>What had happened to the saved values when the game started.</summary>
public enum StorageDamage
{
    None,

    /// <summary>Their file could not be read, and the last good one took its place.</summary>
    WentBack,

    /// <summary>No file was whole, and what could be read of them was kept.</summary>
    Mended,

    /// <summary>Nothing could be read of any file.</summary>
    Lost,
}
