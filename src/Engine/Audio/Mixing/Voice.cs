namespace Engine;

/// <summary>One sound that is playing. It can be changed until it is over, and is harmless afterwards.</summary>
public sealed class Voice
{
    private Samples _samples;
    private int _position;
    private float _gain = -1;
    private bool _isStopping;

    /// <param name="delay">Samples until it begins.</param>
    internal Voice(SoundClip clip, Samples samples, MixerGroup group, int delay)
    {
        (Clip, Group, _samples, _position) = (clip, group, samples, -delay);
    }

    public SoundClip Clip { get; }

    public MixerGroup Group { get; set; }

    /// <summary>1 is as loud as the clip was made.</summary>
    public float Volume { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>A paused sound goes on where it was, also one that still waits for its start.</summary>
    public bool IsPaused { get; set; }

    public bool IsOver { get; private set; }

    /// <summary>Whether it counts among equal sounds: from the block on in which it begins.</summary>
    internal bool IsAudible => Volume > 0 && !IsPaused && !_isStopping && _position > -Mixer.Block;

    internal int Position => _position;

    /// <summary>Ends the sound within a few milliseconds.</summary>
    public void Stop() => _isStopping = true;

    /// <summary>Goes on by a block.</summary>
    /// <param name="share">What is left of its loudness among equal sounds.</param>
    /// <param name="isHeard">False if nobody listens: then only time passes.</param>
    internal void Advance(float share, bool isHeard)
    {
        BeginIfItCame();
        var isFading = IsPaused || _isStopping;
        if (isFading && _gain <= 0)
        {
            IsOver = _isStopping;
            return;
        }
        var skipped = Math.Clamp(-_position, 0, Mixer.Block);
        _position += skipped;
        if (skipped == Mixer.Block)
            return;
        var target = isFading || IsEnding ? 0 : Volume * share;
        var from = _gain < 0 ? FirstGain(target) : _gain;
        _gain = Ramp.Towards(from, target);
        Play(Group.Bus[(2 * skipped)..], from, isHeard);
    }

    /// <summary>An endless sound that was not there when it was asked for begins when it is.</summary>
    private void BeginIfItCame()
    {
        if (_samples == Samples.Silence && Clip.Versions is [var first, ..])
            (_samples, _position, _gain) = (first, 0, -1);
    }

    /// <summary>The last blocks of a sound fade out, in case it was made to go round.</summary>
    private bool IsEnding => !Loop && _position + 3 * Mixer.Block > _samples.Length;

    /// <summary>A sound that begins from silence keeps its sharp edge; one that begins in the middle of a wave is faded in.</summary>
    private float FirstGain(float target) => Math.Abs((int)_samples.Read(_position, stackalloc short[_samples.Channels])[0]) < 100 ? target : 0;

    private void Play(Span<float> bus, float gain, bool isHeard)
    {
        var step = (_gain - gain) / (bus.Length / 2);
        while (bus.Length > 0 && !IsOver)
        {
            var count = Math.Min(bus.Length / 2, _samples.Length - _position);
            if (isHeard && (gain != 0 || step != 0))
                Add(bus[..(2 * count)], gain, step);
            gain += step * count;
            bus = bus[(2 * count)..];
            _position += count;
            if (_position < _samples.Length)
                continue;
            _position = _samples.LoopStart;
            IsOver = !Loop;
        }
    }

    private void Add(Span<float> bus, float gain, float step)
    {
        const float unit = 1f / 32768;
        gain *= unit;
        step *= unit;
        Span<short> room = stackalloc short[2 * Mixer.Block];
        var data = _samples.Read(_position, room[..(bus.Length / 2 * _samples.Channels)]);
        if (_samples.Channels == 2)
        {
            for (var i = 0; i + 1 < bus.Length && i + 1 < data.Length; i += 2, gain += step)
            {
                bus[i] += data[i] * gain;
                bus[i + 1] += data[i + 1] * gain;
            }
            return;
        }
        for (var i = 0; i < data.Length && 2 * i + 1 < bus.Length; i++, gain += step)
        {
            var sample = data[i] * gain;
            bus[2 * i] += sample;
            bus[2 * i + 1] += sample;
        }
    }
}
