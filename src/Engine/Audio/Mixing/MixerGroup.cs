namespace Engine;

/// <summary>A group of sounds that are made louder, softer or duller together.</summary>
public sealed class MixerGroup
{
    /// <summary>Decibels at and below which nothing is heard.</summary>
    public const float Silent = -80;

    private readonly float[] _bus = new float[2 * Mixer.Block];
    private readonly Lowpass? _filter;
    private readonly MixerGroup? _parent;
    private float _gain = 1;

    internal MixerGroup(string path, MixerGroup? parent, bool isFiltered)
    {
        (Path, _parent) = (path, parent);
        _filter = isFiltered ? new Lowpass() : null;
    }

    public string Path { get; }

    /// <summary>In decibels; 0 leaves the sounds as they are.</summary>
    public float Volume { get; set; }

    /// <summary>In hertz; from 20,000 on the filter is open, at 0 nothing passes.</summary>
    public float Cutoff { get; set; } = 22000;

    /// <summary>What a meter shows: the root mean square of what the group last gave out, 1 at most.</summary>
    public float Level { get; private set; }

    internal Span<float> Bus => _bus;

    /// <summary>Filters what was gathered, adds it to the group above and is empty again.</summary>
    internal void Pour(Span<float> master)
    {
        _filter?.Apply(_bus, Cutoff);
        var from = _gain;
        _gain = Ramp.Towards(_gain, Volume <= Silent ? 0 : MathF.Pow(10, Volume / 20));
        Level = _gain * Loudness(_bus);
        Ramp.Add(_bus, _parent == null ? master : _parent.Bus, from, _gain);
        Array.Clear(_bus);
    }

    private static float Loudness(ReadOnlySpan<float> samples)
    {
        var sum = 0f;
        foreach (var sample in samples)
            sum += sample * sample;
        return MathF.Sqrt(sum / samples.Length);
    }

    public override string ToString() => Path;
}

/// <summary>One group of a mixer as the game wants it. A group stands after the one it is part of.</summary>
/// <param name="Path">Such as "Master/Effects/Steps".</param>
/// <param name="Volume">The name under which its volume in decibels can be read and set.</param>
/// <param name="Lowpass">The name of its low-pass cutoff in hertz; a group without one has no filter.</param>
public sealed record MixerGroupLayout(string Path, string? Volume = null, string? Lowpass = null);
