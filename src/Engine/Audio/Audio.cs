namespace Engine;

/// <summary>The sound of a running game: its mixer, and the way to its clips.</summary>
public sealed class Audio
{
    private readonly World _world;
    private readonly SoundLibrary _library;
    private readonly Dictionary<string, SoundClip> _clips = [];
    private readonly HashSet<SoundClip> _tunes = [];

    /// <summary>Each takes much memory while it is rendered, and half of the processor.</summary>
    private readonly SemaphoreSlim _oneTuneAtATime = new(1);
    private readonly float[] _frame = new float[2 * Mixer.Frame];
    private WaveRecorder? _recorder;

    internal Audio(World world)
    {
        _world = world;
        var cacheFolder = world.Options.CacheFolder;
        _library = new SoundLibrary(ReadText, cacheFolder == "" ? "" : Path.Combine(cacheFolder, CacheFolder.Sounds));
        Mixer = new Mixer(world.Options.MixerGroups, world.LooksRandom);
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
    /// Loads a sound on a background thread; the first time ever it is rendered there. Tunes take seconds for that, so
    /// nobody waits for them: a tune that plays is heard as soon as it is there.
    /// </summary>
    public async Task<SoundClip> Load(string name)
    {
        var clip = this[name];
        if (clip.IsLoaded || _world.Options.Silent)
            return clip;
        if (!_library.IsTune(name))
            clip.Versions = await Render(clip);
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

    /// <summary>Those that were loaded while nobody listened.</summary>
    private void BringTunes()
    {
        if (!IsHeard)
            return;
        foreach (var tune in _tunes.Where(static tune => !tune.IsLoaded))
            Bring(tune).Forget();
    }

    private async Task Bring(SoundClip tune)
    {
        await _oneTuneAtATime.WaitAsync();
        try
        {
            if (_tunes.Contains(tune) && await Render(tune) is var versions && _tunes.Contains(tune))
                tune.Versions = versions;
        }
        finally
        {
            _oneTuneAtATime.Release();
        }
    }

    private Task<IReadOnlyList<Samples>> Render(SoundClip clip) => _world.Workers.Run(() => _library.Load(clip.Name).Versions);

    private string? ReadText(string file)
    {
        var folder = file.EndsWith(SoundLibrary.Tune, StringComparison.Ordinal) ? "Music" : "Sounds";
        using var stream = _world.Options.Content?.GetManifestResourceStream($"{folder}/{file}");
        return stream == null ? null : new StreamReader(stream).ReadToEnd();
    }
}
