using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Adds up all sounds of a game in stereo, through a tree of groups. It is filled by the game's thread and may be
/// emptied by that of the loudspeakers.
/// </summary>
public sealed class Mixer
{
    /// <summary>Samples that are mixed at once: a third of a frame.</summary>
    internal const int Block = Frame / 3;

    /// <summary>Samples in a sixtieth of a second.</summary>
    internal const int Frame = Samples.Rate / 60;

    /// <summary>Among equal sounds each is softer than the next newer one by this factor, so a hundred are a crowd and no wall.</summary>
    private const float CrowdShare = 0.7f;

    /// <summary>Older ones than this many are no longer heard.</summary>
    private const int CrowdSize = 12;

    /// <summary>Equal sounds that begin together are spread over this many samples (50 ms).</summary>
    private const int CrowdSpread = Samples.Rate / 20;

    private readonly Lock _lock = new();
    private readonly Randomness _random;
    private readonly List<MixerGroup> _groups = [];
    private readonly Dictionary<string, MixerGroup> _volumes = [];
    private readonly Dictionary<string, MixerGroup> _cutoffs = [];
    private readonly List<Voice> _voices = [];
    private readonly Dictionary<SoundClip, int> _crowds = [];
    private readonly Limiter _limiter = new();

    /// <param name="random">Chooses among the takes of a sound; it should not be the one the rules draw from.</param>
    public Mixer(IEnumerable<MixerGroupLayout> layout, Randomness random)
    {
        _random = random;
        foreach (var (path, volume, lowpass) in layout)
        {
            var slash = path.LastIndexOf('/');
            var group = new MixerGroup(path, slash < 0 ? null : Group(path[..slash]), lowpass != null);
            _groups.Add(group);
            if (volume != null)
                _volumes.Add(volume, group);
            if (lowpass != null)
                _cutoffs.Add(lowpass, group);
        }
    }

    public IReadOnlyList<MixerGroup> Groups => _groups;

    /// <summary>How many sounds play, wait or are paused.</summary>
    public int VoiceCount => _voices.Count;

    /// <summary>The sounds that play, wait or are paused at this moment.</summary>
    public IReadOnlyList<Voice> Voices
    {
        get
        {
            lock (_lock)
                return [.. _voices.Where(static voice => !voice.IsOver)];
        }
    }

    /// <summary>A parameter by the name the layout gave it: a volume in decibels or a cutoff in hertz.</summary>
    public float this[string parameter]
    {
        get => _cutoffs.TryGetValue(parameter, out var filtered) ? filtered.Cutoff : _volumes[parameter].Volume;
        set
        {
            if (_cutoffs.TryGetValue(parameter, out var filtered))
                filtered.Cutoff = value;
            else
                _volumes[parameter].Volume = value;
        }
    }

    public MixerGroup Group(string path) =>
        _groups.Find(g => g.Path == path) ?? throw new KeyNotFoundException($"The mixer has no group {path}.");

    /// <param name="group">The first group of the layout if none is given.</param>
    /// <param name="delay">Seconds until it begins.</param>
    /// <param name="take">Counted from 0; one at random if none is given.</param>
    /// <param name="side">See <see cref="Voice.Side"/>.</param>
    public Voice Play(
        SoundClip clip, MixerGroup? group = null, float volume = 1, bool loop = false, float delay = 0, int? take = null, float side = 0)
    {
        lock (_lock)
        {
            var wait = (int)(delay * Samples.Rate) + (BeganJustNow(clip) ? _random.Range(0, CrowdSpread) : 0);
            var samples = take is { } number ? clip.Take(number) : clip.Pick(_random);
            var voice = new Voice(clip, samples, group ?? _groups[0], wait) { Volume = volume, Loop = loop, Side = side };
            _voices.Add(voice);
            return voice;
        }
    }

    /// <summary>Fills whole blocks with the next interleaved samples, left and right.</summary>
    internal void Mix(Span<float> stereo)
    {
        for (; stereo.Length >= 2 * Block; stereo = stereo[(2 * Block)..])
            MixBlock(stereo[..(2 * Block)]);
    }

    /// <summary>Lets the sounds of a frame pass unheard.</summary>
    internal void Skip()
    {
        for (var i = 0; i < Frame; i += Block)
            AdvanceVoices(isHeard: false);
    }

    private void MixBlock(Span<float> stereo)
    {
        AdvanceVoices(isHeard: true);
        stereo.Clear();
        for (var i = _groups.Count - 1; i >= 0; i--)
            _groups[i].Pour(stereo);
        _limiter.Apply(stereo);
    }

    private void AdvanceVoices(bool isHeard)
    {
        if (_voices.Count == 0)
            return;
        lock (_lock)
        {
            _crowds.Clear();
            for (var i = _voices.Count - 1; i >= 0; i--)
                _voices[i].Advance(Share(_voices[i]), isHeard);
            _voices.RemoveAll(static v => v.IsOver);
        }
    }

    /// <summary>What is left of a sound's loudness among newer ones of the same clip.</summary>
    private float Share(Voice voice)
    {
        if (!voice.IsAudible)
            return 1;
        ref var newer = ref CollectionsMarshal.GetValueRefOrAddDefault(_crowds, voice.Clip, out _);
        return newer < CrowdSize ? MathF.Pow(CrowdShare, newer++) : 0;
    }

    private bool BeganJustNow(SoundClip clip)
    {
        foreach (var voice in _voices)
        {
            if (voice.Clip == clip && voice.Position < CrowdSpread && !voice.IsPaused)
                return true;
        }
        return false;
    }
}
