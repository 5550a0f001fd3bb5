namespace Engine;

/// <summary>Plays one sound at a time. Starting it again changes the sound at once.</summary>
public sealed class AudioPlayer : Component
{
    private Voice? _voice;
    private MixerGroup? _output;
    private float _volume = 1;
    private bool _loop;

    public SoundClip? Clip { get; set; }

    /// <summary>The mixer's first group if none is set.</summary>
    public MixerGroup? Output
    {
        get => _output;
        set
        {
            _output = value;
            if (_voice != null && value != null)
                _voice.Group = value;
        }
    }

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            if (_voice != null)
                _voice.Volume = value;
        }
    }

    public bool Loop
    {
        get => _loop;
        set
        {
            _loop = value;
            if (_voice != null)
                _voice.Loop = value;
        }
    }

    /// <summary>Seconds of the clip, 0 without one.</summary>
    public float Length => Clip?.Length ?? 0;

    /// <summary>Also while it waits for its delayed start, but not while it is paused.</summary>
    public bool IsPlaying => _voice is { IsOver: false, IsPaused: false };

    /// <summary>Plays the clip from its beginning; without a clip, or while it is switched off, nothing happens.</summary>
    /// <param name="delay">Seconds until it begins; they pass also while the game is paused.</param>
    public void Play(float delay = 0)
    {
        Stop();
        if (Clip != null && IsActiveAndEnabled)
            _voice = World.Audio.Mixer.Play(Clip, _output, _volume, _loop, delay);
    }

    public void Pause()
    {
        if (_voice != null)
            _voice.IsPaused = true;
    }

    public void Resume()
    {
        if (_voice != null)
            _voice.IsPaused = false;
    }

    public void Stop()
    {
        _voice?.Stop();
        _voice = null;
    }

    protected override void OnDisable() => Stop();
}
