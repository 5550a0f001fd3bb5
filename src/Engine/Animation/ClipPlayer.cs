namespace Engine;

/// <summary>Plays single clips on an object tree, without states.</summary>
public sealed class ClipPlayer : Component, IAnimated
{
    private readonly StatePlay _play = new();
    private Puppet? _puppet;
    private AnimationState? _state;

    /// <summary>Played when none is named.</summary>
    public Clip? Clip { get; set; }

    /// <summary>Others that can be played by name.</summary>
    public IReadOnlyList<Clip> Clips { get; init; } = [];

    /// <summary>Begins with the default clip whenever its object is activated.</summary>
    public bool StartsItself { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Plays on while the game is paused.</summary>
    public bool IsRealTime { get; init; }

    public bool IsPlaying { get; private set; }

    /// <summary>Of the default clip, in seconds.</summary>
    public float Length => Clip?.Length ?? 0;

    private Puppet Puppet => _puppet ??= new Puppet(Node);

    /// <summary>Plays the default clip or a named one from its beginning.</summary>
    public void Play(string? name = null)
    {
        var clip = name == null || name == Clip?.Name ? Clip : Clips.FirstOrDefault(known => known.Name == name);
        if (clip == null)
            return;
        Begin(clip);
        IsPlaying = true;
    }

    /// <summary>Stops where it is.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Shows the first pose of what plays or last played, and goes on from there if it plays.</summary>
    public void Rewind()
    {
        if ((_play.Clip?.Clip ?? Clip) is { } clip)
            Begin(clip);
    }

    void IAnimated.Advance(float seconds)
    {
        if (!IsPlaying)
            return;
        _play.Advance(seconds * Speed, this);
        Show();
        if (_play.Clip is { Clip.IsLoop: false } && _play.Time >= 1)
            IsPlaying = false;
    }

    protected override void OnEnable()
    {
        World.Animations.Add(this);
        if (StartsItself)
            Play();
    }

    protected override void OnDisable()
    {
        World.Animations.Remove(this);
        IsPlaying = false;
    }

    private void Begin(Clip clip)
    {
        if (_state?.Clip != clip)
            _state = new AnimationState(clip.Name, clip);
        _play.Begin(_state, Puppet.Bind(clip), 0);
        Show();
    }

    private void Show()
    {
        Puppet.Mix(_play.Clip!, _play.Part, 1);
        Puppet.Show(returnToRest: false);
    }
}

/// <summary>A component that the game's animation moves on in each frame.</summary>
internal interface IAnimated
{
    /// <summary>Whether it goes on while the game is paused.</summary>
    bool IsRealTime => false;

    void Advance(float seconds);
}
