using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One sound that is playing. It can be changed until it is over, and is harmless afterwards.</summary>
public sealed class Voice
{
    private Samples _samples;
    private int _position;
    private float _gain = -1;
    private float _side;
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

    /// <summary>From where it is heard: -1 is left, 1 is right. It stays equally loud.</summary>
    public float Side { get; set; }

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
        var isFirst = _gain < 0;
        float gain = isFirst ? FirstGain(target) : _gain, side = isFirst ? Side : _side;
        (_gain, _side) = (Ramp.Towards(gain, target), Ramp.Towards(side, Side));
        Play(MemoryMarshal.Cast<float, Vector2>(Group.Bus)[skipped..], gain * Balance(side), _gain * Balance(_side), isHeard);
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

    /// <summary>Shares for left and right, each 1 in the middle.</summary>
    private static Vector2 Balance(float side) =>
        side == 0 ? Vector2.One : MathF.Sqrt(2) * new Vector2(MathF.Cos((1 + side) * MathF.PI / 4), MathF.Sin((1 + side) * MathF.PI / 4));

    private void Play(Span<Vector2> bus, Vector2 gain, Vector2 end, bool isHeard)
    {
        var step = (end - gain) / bus.Length;
        while (bus.Length > 0 && !IsOver)
        {
            var count = Math.Min(bus.Length, _samples.Length - _position);
            if (isHeard && (gain != Vector2.Zero || step != Vector2.Zero))
                Add(bus[..count], gain, step);
            gain += step * count;
            bus = bus[count..];
            _position += count;
            if (_position < _samples.Length)
                continue;
            _position = _samples.LoopStart;
            IsOver = !Loop;
        }
    }

    private void Add(Span<Vector2> bus, Vector2 gain, Vector2 step)
    {
        const float unit = 1f / 32768;
        gain *= unit;
        step *= unit;
        Span<short> room = stackalloc short[2 * Mixer.Block];
        var data = _samples.Read(_position, room[..(bus.Length * _samples.Channels)]);
        if (_samples.Channels == 2)
        {
            for (var i = 0; i < bus.Length && 2 * i + 1 < data.Length; i++, gain += step)
                bus[i] += new Vector2(data[2 * i], data[2 * i + 1]) * gain;
            return;
        }
        for (var i = 0; i < bus.Length && i < data.Length; i++, gain += step)
            bus[i] += data[i] * gain;
    }
}
