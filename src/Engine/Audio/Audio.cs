namespace Engine;

/// <summary>The sound of a running game: its mixer, and the way to its clips.</summary>
public sealed class Audio
{
    private readonly World _world;
    private readonly Lazy<StoredSounds> _effects = new(static () => new StoredSounds(Path.Combine(AppContext.BaseDirectory, StoredSounds.FileName)));
    private readonly TuneLibrary _tuneLibrary;
    private readonly Dictionary<string, SoundClip> _clips = [];
    private readonly HashSet<SoundClip> _tunes = [];

    private readonly Stack<SoundClip> _tunesToBring = [];
    private bool _isBringing;
    private readonly float[] _frame = new float[2 * Mixer.Frame];
    private WaveRecorder? _recorder;

    internal Audio(World world)
    {
        _world = world;
        var cacheFolder = world.Options.CacheFolder;
        _tuneLibrary = new TuneLibrary(ReadText, cacheFolder == "" ? "" : Path.Combine(cacheFolder, CacheFolder.Sounds));
        // Numbers of its own, so that what only looks different sounds the same.
        Mixer = new Mixer(world.Options.MixerGroups, new Randomness(world.Options.Seed + 3));
    }

    public Mixer Mixer { get; }

    /// <summary>True while loudspeakers take the mix at their own pace; otherwise it moves with the frames.</summary>
    internal bool HasSpeakers
    {
        get;
        set
        {
            field = value;
            BringTunes();
        }
    }

    /// <summary>A sound by name, such as "Tap": silent until it is loaded.</summary>
    public SoundClip this[string name]
    {
        get
        {
            _world.Assets.Needs?.Sounds.Add(name);
            if (!_clips.TryGetValue(name, out var clip))
                _clips.Add(name, clip = new SoundClip(name));
            return clip;
        }
    }

    private bool IsHeard => HasSpeakers || _recorder is { IsOpen: true };

    /// <summary>
    /// Loads a sound on a background thread. Tunes are rendered there the first time ever, which takes seconds, so nobody waits
    /// for them: a tune that plays is heard as soon as it is there.
    /// </summary>
    public async Task<SoundClip> Load(string name)
    {
        var clip = this[name];
        if (clip.IsLoaded || _world.Options.Silent)
            return clip;
        if (!_tuneLibrary.Has(name))
            clip.Versions = await _world.Workers.Run(() => LoadEffect(name));
        else if (_tunes.Add(clip) && IsHeard)
            Bring(clip).Forget();
        return clip;
    }

    /// <summary>Gives the memory of a sound back; what is playing plays on.</summary>
    internal void Unload(string name)
    {
        _tunes.Remove(this[name]);
        this[name].Versions = [];
    }

    /// <summary>Writes what is to be heard from now on into a WAV file, until the result is disposed. For games without loudspeakers.</summary>
    public IDisposable Record(string path)
    {
        if (HasSpeakers)
            throw new InvalidOperationException("A mix that is played on loudspeakers is not recorded.");
        _recorder?.Dispose();
        _recorder = new WaveRecorder(path);
        BringTunes();
        return _recorder;
    }

    internal void Advance()
    {
        if (HasSpeakers)
            return;
        if (_recorder is not { IsOpen: true })
        {
            Mixer.Skip();
            return;
        }
        Mixer.Mix(_frame);
        _recorder.Write(_frame);
    }

    /// <summary>One that can't be read stays silent; whatever else waits for it goes on.</summary>
    private IReadOnlyList<Samples> LoadEffect(string name)
    {
        try
        {
            return _effects.Value.Load(name);
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            _world.Log.Error($"The sound {name} can't be read: {error.Message}");
            return [];
        }
    }

    /// <summary>Those that were loaded while nobody listened.</summary>
    private void BringTunes()
    {
        if (!IsHeard)
            return;
        foreach (var tune in _tunes.Where(static tune => !tune.IsLoaded))
            Bring(tune).Forget();
    }

    /// <summary>
    /// The latest goes first, as it is what plays. One at a time: each takes much memory while it is rendered, and half of the processor.
    /// </summary>
    private async Task Bring(SoundClip latest)
    {
        _tunesToBring.Push(latest);
        if (_isBringing)
            return;
        _isBringing = true;
        try
        {
            while (_tunesToBring.TryPop(out var tune))
            {
                if (_tunes.Contains(tune) && !tune.IsLoaded && await Render(tune) is var samples && _tunes.Contains(tune))
                    tune.Versions = [samples];
            }
        }
        finally
        {
            _isBringing = false;
            if (_tunesToBring.TryPop(out var next))
                Bring(next).Forget();
        }
    }

    private Task<Samples> Render(SoundClip tune) => _world.Workers.Run(() =>
    {
        ForgetOldSounds();
        return _tuneLibrary.Load(tune.Name);
    });

    /// <summary>Earlier versions also kept the effects, and tunes that are gone. Between two tunes nobody writes there.</summary>
    private void ForgetOldSounds()
    {
        foreach (var folder in _world.DataFolder.CacheFolders.Where(static folder => Path.GetFileName(folder) == CacheFolder.Sounds))
            new CacheFolder(folder).KeepOnly(_tuneLibrary.Has);
    }

    private string? ReadText(string file)
    {
        using var stream = _world.Options.Content?.GetManifestResourceStream($"Music/{file}");
        return stream == null ? null : new StreamReader(stream).ReadToEnd();
    }
}
